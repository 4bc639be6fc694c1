import type { ReactNode } from 'react';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import type { BoxStyleProps } from '@ui/primitives/styleProps';
import type { BodyStep } from '@ui/theme/fonts';
import type { ColorReference } from '@ui/theme/styleReferences';

interface NudgeCardProps {
  headline?: string;
  /** Renders the headline on a band of this color. */
  headlineBg?: ColorReference;
  headlineTextSize?: BodyStep;
  icon?: ReactNode;
  text?: string;
  onPress?: () => void;
  /** Adds a thick left border. */
  highlight?: boolean;
  highlightColor?: ColorReference;
  testID?: string;
}

const iconWidth = 24;
const iconGap = 8;

/** A card that promotes a feature. */
export const NudgeCard = ({
  headline,
  headlineBg,
  headlineTextSize = '$3',
  icon,
  text,
  onPress,
  highlight = false,
  highlightColor = 'transparent',
  testID,
}: NudgeCardProps) => {
  const frame: BoxStyleProps = {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '$cardBorderColor',
    borderLeftWidth: highlight ? 4 : 1,
    borderLeftColor: highlight ? highlightColor : '$cardBorderColor',
    bg: '$cardBackground',
  };

  const content = (
    <Row alignItems="center" justifyContent="space-between" overflow="hidden">
      <Column flex={1}>
        <Row
          bg={headlineBg}
          alignItems="center"
          gap={iconGap}
          px={12}
          pt={headlineBg ? 8 : 12}
          pb={headlineBg ? 8 : 0}
          borderTopLeftRadius={8}
          borderTopRightRadius={8}
        >
          {icon ? (
            <Column width={iconWidth} alignItems="center">
              {icon}
            </Column>
          ) : null}
          <Paragraph
            size={headlineTextSize}
            fontWeight="700"
            color={headlineBg ? '$white' : '$color'}
            flexShrink={1}
          >
            {headline}
          </Paragraph>
        </Row>
        <Paragraph size="$3" px={12} pt={4} pb={12} pl={icon ? 12 + iconWidth + iconGap : 12}>
          {text}
        </Paragraph>
      </Column>
      {onPress ? (
        <Column width={32} height={32} mr={8} alignItems="center" justifyContent="center">
          <ChevronIcon color="$buttonColor" />
        </Column>
      ) : null}
    </Row>
  );

  return onPress ? (
    <Pressable {...frame} testID={testID} onPress={onPress}>
      {content}
    </Pressable>
  ) : (
    <Column {...frame} testID={testID}>
      {content}
    </Column>
  );
};

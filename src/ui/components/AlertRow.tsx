import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import '@ui/controlTexts';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import type { ColorReference } from '@ui/theme/styleReferences';

import { IconButton } from './IconButton';

/** What the three alert rows have in common. */
export const baseAlertStyles = StyleSheet.create({
  container: { borderRadius: 8, borderWidth: 1, width: '100%', top: -20 },
  iconSquare: { borderRadius: 8, height: 22 },
  closeButton: { backgroundColor: 'transparent', height: 22 },
});

interface CloseButtonProps {
  color: ColorReference;
  onPress?: () => void;
  testID?: string;
}

/** As small as the text beside it to the eye, as large as a finger to the touch. */
export const AlertCloseButton = ({ color, onPress, testID }: CloseButtonProps) => {
  const { t } = useTranslation();
  return (
    <IconButton
      variant="tertiary"
      aria-label={t('controls.close')}
      testID={testID}
      width={44}
      height={44}
      m={-11}
      icon={<CloseIcon size={18} color={color} strokeWidth={2} />}
      onPress={onPress}
    />
  );
};

interface IconSquareProps {
  children: ReactNode;
  color: ColorReference;
  size?: number;
}

export const IconSquare = ({ children, color, size = 22 }: IconSquareProps) => (
  <Column
    style={baseAlertStyles.iconSquare}
    width={size}
    height={size}
    flexShrink={0}
    alignItems="center"
    justifyContent="center"
    bg={color}
  >
    {children}
  </Column>
);

export interface AlertProps {
  text?: string;
  showCloseButton?: boolean;
  onClosePress?: () => void;
}

interface AlertRowProps extends AlertProps {
  title?: string;
  icon: ReactNode;
  background: ColorReference;
  border: ColorReference;
  color: ColorReference;
}

export const AlertRow = ({
  title,
  text,
  icon,
  background,
  border,
  color,
  showCloseButton = false,
  onClosePress,
}: AlertRowProps) => (
  <Row
    role="alert"
    justifyContent="space-between"
    alignItems="flex-start"
    gap={12}
    p={12}
    bg={background}
    borderColor={border}
    style={baseAlertStyles.container}
  >
    <Row flex={1} gap={8}>
      {icon}
      <Column flex={1}>
        {title ? (
          <Paragraph size="$4" fontWeight="700" color={color}>
            {title}
          </Paragraph>
        ) : null}
        <Paragraph size="$4" color={color}>
          {text}
        </Paragraph>
      </Column>
    </Row>
    {showCloseButton ? <AlertCloseButton color={color} onPress={onClosePress} /> : null}
  </Row>
);

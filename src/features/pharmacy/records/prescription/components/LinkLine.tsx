import type { ReactNode } from 'react';

import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface LinkLineProps {
  label?: string;
  text: string;
  icon?: ReactNode;
  onPress: () => void;
}

/** A detail line whose value is a link. */
export const LinkLine = ({ label, text, icon, onPress }: LinkLineProps) => (
  <Row flexWrap="wrap" alignItems="center" columnGap={4} mb={4}>
    {label ? <Paragraph size="$3">{`${label}:`}</Paragraph> : null}
    <Pressable
      role="link"
      flexDirection="row"
      alignItems="center"
      flexShrink={1}
      gap={4}
      hitSlop={10}
      onPress={onPress}
    >
      <Paragraph size="$3" fontWeight="700" color="$buttonColor" flexShrink={1}>
        {text}
      </Paragraph>
      {icon}
    </Pressable>
  </Row>
);

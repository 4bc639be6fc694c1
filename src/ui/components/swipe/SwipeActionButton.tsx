import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import type { SwipeAction } from './swipeableRowProps';

interface SwipeActionButtonProps {
  action: SwipeAction;
  width: number;
  onPress: () => void;
}

export const SwipeActionButton = ({ action, width, onPress }: SwipeActionButtonProps) => (
  <Pressable
    testID={action.testID}
    aria-label={action.label}
    onPress={onPress}
    width={width}
    alignItems="center"
    justifyContent="center"
    gap={4}
    px={2}
    bg={action.backgroundColor}
    style={{ outlineOffset: -4 }}
  >
    {action.icon}
    <Paragraph size="$2" fontWeight="700" textAlign="center" color={action.textColor ?? '$actionColorText'}>
      {action.label}
    </Paragraph>
  </Pressable>
);

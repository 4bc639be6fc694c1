import type { ReactNode } from 'react';

import { choiceKeys } from '@ui/components/choiceKeys';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface ChoiceRowProps {
  role: 'checkbox' | 'radio';
  label: string;
  isChecked: boolean;
  hasDivider: boolean;
  onPress: () => void;
  testID?: string;
  /** The checkbox or radio button. The whole row is the control. */
  children: ReactNode;
}

export const ChoiceRow = ({ label, isChecked, hasDivider, onPress, children, ...props }: ChoiceRowProps) => (
  <Pressable
    {...props}
    aria-checked={isChecked}
    onPress={onPress}
    {...choiceKeys(onPress)}
    flexDirection="row"
    alignItems="center"
    gap={12}
    px={20}
    py={14}
    bg="$cardBackground"
    borderColor="$cardBorderColor"
    borderBottomWidth={hasDivider ? 1 : 0}
  >
    <Paragraph flex={1}>{label}</Paragraph>
    {children}
  </Pressable>
);

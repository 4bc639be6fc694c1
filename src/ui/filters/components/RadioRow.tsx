/*
 * Provides the pressable frame, radio role and checked state shared by single-select rows; the
 * caller supplies the content.
 */
import type { PropsWithChildren } from 'react';
import { Pressable } from 'react-native';

import { choiceKeys } from '@ui/components/choiceKeys';
import { themedStyles } from '@ui/theme/themedStyles';

interface RadioRowProps {
  id: string;
  isChosen: boolean;
  /**
   * Runs on every press, even if the row is already chosen, so callers can give a repeated press
   * its own meaning.
   */
  onChoose: () => void;
}

const useStyles = themedStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    px: 24,
    bg: '$cardBackground',
    borderBottomWidth: 1,
    borderColor: '$cardBorderColor',
  },
  pressed: { opacity: 0.6 },
});

/** A row in a single-select list. */
export const RadioRow = ({ id, isChosen, onChoose, children }: PropsWithChildren<RadioRowProps>) => {
  const styles = useStyles();
  return (
    <Pressable
      id={id}
      role="radio"
      aria-checked={isChosen}
      onPress={onChoose}
      {...choiceKeys(onChoose)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
};

import { Pressable } from 'react-native';

import { choiceKeys } from '@ui/components/choiceKeys';
import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { themedStyles } from '@ui/theme/themedStyles';

import { RowLabel, type RowLabelProps } from './RowLabel';

interface FilterOverviewCheckmarkProps extends RowLabelProps {
  checkboxId: string;
  checked: boolean;
  onCheckedChange: () => void;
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

/** One of several things of which only one can be chosen. */
export const FilterOverviewCheckmark = ({
  checkboxId,
  checked,
  onCheckedChange,
  ...texts
}: FilterOverviewCheckmarkProps) => {
  const styles = useStyles();
  return (
    <Pressable
      id={checkboxId}
      role="radio"
      aria-checked={checked}
      onPress={onCheckedChange}
      {...choiceKeys(onCheckedChange)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <RowLabel {...texts} />
      {checked && <CheckmarkIcon />}
    </Pressable>
  );
};

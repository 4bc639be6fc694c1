import { Pressable, View } from 'react-native';

import { choiceKeys } from '@ui/components/choiceKeys';
import { themedStyles } from '@ui/theme/themedStyles';

import { RowLabel } from './RowLabel';

interface RadioGroupItemWithLabelProps {
  value: string;
  label: string;
  selected: boolean;
  onSelect: (value: string) => void;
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
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: '$inputBorderColor',
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectedRing: { borderColor: '$buttonColor' },
  dot: { width: 10, height: 10, borderRadius: 5, bg: '$buttonColor' },
});

/** One of the choices in a `<View role="radiogroup">`. */
export const RadioGroupItemWithLabel = ({
  value,
  label,
  selected,
  onSelect,
}: RadioGroupItemWithLabelProps) => {
  const styles = useStyles();
  const select = () => onSelect(value);
  return (
    <Pressable
      id={`radiogroup-${value}`}
      role="radio"
      aria-checked={selected}
      onPress={select}
      {...choiceKeys(select)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.ring, selected && styles.selectedRing]}>
        {selected && <View style={styles.dot} />}
      </View>
      <RowLabel label={label} />
    </Pressable>
  );
};

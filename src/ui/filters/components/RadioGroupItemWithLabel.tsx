/*
 * Draws a radio button and its label inside a `RadioRow`, and reports its own `value` when chosen.
 */
import { View } from 'react-native';

import { themedStyles } from '@ui/theme/themedStyles';

import { RadioRow } from './RadioRow';
import { RowLabel } from './RowLabel';

interface RadioGroupItemWithLabelProps {
  /**
   * Also part of the row's id, so it must be unique among the radio groups on screen.
   */
  value: string;
  label: string;
  selected: boolean;
  onSelect: (value: string) => void;
}

/**
 * A radius of 10 is half the ring's width and more than half the dot's, so both are drawn as
 * circles.
 */
const useStyles = themedStyles({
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
  dot: { width: '70%', height: '70%', borderRadius: 10, bg: '$buttonColor' },
});

/** One of the choices in a `<View role="radiogroup">`. */
export const RadioGroupItemWithLabel = ({
  value,
  label,
  selected,
  onSelect,
}: RadioGroupItemWithLabelProps) => {
  const styles = useStyles();
  return (
    <RadioRow id={`radiogroup-${value}`} isChosen={selected} onChoose={() => onSelect(value)}>
      <View style={[styles.ring, selected && styles.selectedRing]}>
        {selected && <View style={styles.dot} />}
      </View>
      <RowLabel label={label} />
    </RadioRow>
  );
};

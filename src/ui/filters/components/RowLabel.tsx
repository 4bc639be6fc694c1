import { Text, View } from 'react-native';

import { themedStyles } from '@ui/theme/themedStyles';

export interface RowLabelProps {
  label: string;
  /** A second, smaller line, such as a birth date. */
  detail?: string;
}

const useStyles = themedStyles({
  texts: { flex: 1, py: 12 },
  label: { size: '$4', color: '$color' },
  bold: { size: '$4', fontWeight: '700', color: '$color' },
  detail: { size: '$3', color: '$color' },
});

/** The label of an option row or a selected value. */
export const RowLabel = ({ label, detail, isBold = false }: RowLabelProps & { isBold?: boolean }) => {
  const styles = useStyles();
  return (
    <View style={styles.texts}>
      <Text style={isBold ? styles.bold : styles.label}>{label}</Text>
      {detail ? <Text style={styles.detail}>{detail}</Text> : null}
    </View>
  );
};

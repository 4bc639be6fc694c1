import type { ReactElement } from 'react';
import { Text, View } from 'react-native';

import { themedStyles } from '@ui/theme/themedStyles';

export type BadgeVariant =
  | 'success'
  | 'danger'
  | 'informational'
  | 'warning'
  | 'warning-light'
  | 'neutral'
  | 'neutral-light'
  | 'inverse'
  | 'processed'
  | 'processed-dark'
  | 'warning-expiring'
  | 'danger-expired';

interface BadgeProps {
  label: string;
  icon?: ReactElement;
  variant?: BadgeVariant;
  testID?: string;
}

const useFrames = themedStyles<BadgeVariant>({
  success: { bg: '$green4' },
  danger: { bg: '$red3' },
  informational: { bg: '$secondaryBlue3' },
  warning: { bg: '$yellow3Dark' },
  'warning-light': { bg: '$yellow2' },
  neutral: { bg: '$gray4' },
  'neutral-light': { bg: '$color.gray3' },
  inverse: { bg: '$white' },
  processed: { bg: '$purple' },
  'processed-dark': { bg: '$purpleDark' },
  'warning-expiring': { bg: '$yellow2' },
  'danger-expired': { bg: '$color.gray3' },
});

const withDarkText: ReadonlySet<BadgeVariant> = new Set([
  'warning',
  'warning-light',
  'neutral-light',
  'inverse',
  'processed',
  'warning-expiring',
  'danger-expired',
]);

const useStyles = themedStyles({
  // Keeps the badge as wide as its label inside a column, without overriding a parent's alignment.
  row: { flexDirection: 'row', flexShrink: 0, maxWidth: '100%' },
  frame: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    px: 14,
    py: 2,
  },
  withIcon: { px: 10 },
  icon: { mr: 8 },
  light: { fontSize: '$2', lineHeight: 20, fontWeight: '700', color: '$white', flexShrink: 1 },
  dark: { fontSize: '$2', lineHeight: 20, fontWeight: '700', color: '$textDark', flexShrink: 1 },
});

/** A small status label. A status that isn't in the table is shown in green. */
export const Badge = ({ label, icon, variant = 'informational', testID = 'badge' }: BadgeProps) => {
  const frames = useFrames();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View
        testID={testID}
        style={[styles.frame, icon && styles.withIcon, frames[variant] ?? frames.success]}
      >
        {icon && (
          <View testID="badge-icon" style={styles.icon}>
            {icon}
          </View>
        )}
        <Text style={withDarkText.has(variant) ? styles.dark : styles.light}>{label}</Text>
      </View>
    </View>
  );
};

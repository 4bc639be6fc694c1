import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { SegmentedControl, type SegmentedControlProps } from './SegmentedControl';

/** The segmented control as a flat bar of tabs with a line under the active one. */
export const SegmentedControlTab = ({ itemProps, itemTextProps, ...props }: SegmentedControlProps) => {
  const isDark = useIsDarkMode();
  const accent = isDark ? '$secondaryBlue2' : '$secondaryBlue3';
  return (
    <SegmentedControl
      backgroundColor="$cardBackground"
      borderColor="transparent"
      borderBottomColor="$cardBorderColor"
      borderBottomWidth={1}
      borderRadius={0}
      height={54}
      {...props}
      itemProps={{
        activeBorderColor: accent,
        backgroundColor: '$cardBackground',
        borderColor: 'transparent',
        borderTopStartRadius: 0,
        borderTopEndRadius: 0,
        borderBottomStartRadius: 0,
        borderBottomEndRadius: 0,
        my: 0,
        ...itemProps,
      }}
      itemTextProps={{
        activeColor: accent,
        color: isDark ? '$primaryBlueDark' : '$primaryBlue',
        fontSize: 16,
        ...itemTextProps,
      }}
    />
  );
};

import { Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

interface SnoozeIconProps {
  color?: ColorReference;
  size?: number;
  testID?: string;
}

/** A bell with two Zs. */
export const SnoozeIcon = ({ color = '$buttonColor', size = 25, testID }: SnoozeIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 25 25" testID={testID}>
    <Path
      d="M9.5 5.5A6 6 0 0 0 4 11.5V15l-1.7 3.35a.8.8 0 0 0 .7 1.15h14a.8.8 0 0 0 .7-1.15L16 15v-.5M7.75 20v.25a2.25 2.25 0 0 0 4.5 0V20M12.5 6.5H17l-4.5 5H17M20 2h3l-3 3.5h3"
      stroke={resolveColor(color, useTheme())}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

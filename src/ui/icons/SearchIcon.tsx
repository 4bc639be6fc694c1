import { Pressable } from '@ui/primitives/Pressable';
import { Line, Path, Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';
import type { Theme } from '@ui/theme/themes';

import { brandBlue } from './categoryIcon';
import { themeColor } from './themeColor';

interface SearchColors {
  /** A theme color such as "$color" (adapts to light and dark mode) or a plain color. */
  color?: ColorReference;
  /** Replaces a plain `color` in dark mode. */
  colorDark?: ColorReference;
  isDarkMode?: boolean;
}

type SearchIconProps = SearchColors & { testID?: string } & (
    | { onPress?: undefined; 'aria-label'?: undefined }
    /** Icon-only buttons need an accessibility label. */
    | { onPress: () => void; 'aria-label': string }
  );

const searchColor = (theme: Theme, { color, colorDark, isDarkMode }: SearchColors): string =>
  themeColor(theme, color) ??
  (color ? resolveColor((isDarkMode && colorDark) || color, theme) : brandBlue(isDarkMode));

export const SearchIcon = ({ onPress, testID, 'aria-label': label, ...colors }: SearchIconProps) => {
  const color = searchColor(useTheme(), colors);
  const icon = (
    <Svg width={25} height={25} viewBox="0 0 25 25" testID={onPress ? undefined : testID}>
      <Path
        d="M10.5 4a7 7 0 1 0 0 14a7 7 0 0 0 0-14zM10.5 5.5a5.5 5.5 0 1 1 0 11a5.5 5.5 0 0 1 0-11z"
        fill={color}
      />
      <Line x1={15.5} y1={16} x2={20.5} y2={21} stroke={color} strokeWidth={1.5} strokeLinecap="round" />
    </Svg>
  );
  if (!onPress) return icon;
  return (
    <Pressable onPress={() => onPress()} testID={testID} aria-label={label} hitSlop={10}>
      {icon}
    </Pressable>
  );
};

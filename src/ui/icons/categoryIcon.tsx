import type { ReactNode } from 'react';

import { Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface CategoryIconProps {
  /** Wins over `isDarkMode`; an empty text counts as none. */
  color?: ColorReference | (string & {});
  isDarkMode?: boolean;
  testID?: string;
}

export const brandBlue = (isDarkMode?: boolean): string =>
  isDarkMode ? colorTokens.primaryBlueDark : colorTokens.primaryBlue;

/** A picture of a kind of coverage or claim, always at its own size. */
export const categoryIcon = (width: number, height: number, draw: (color: string) => ReactNode) =>
  function CategoryIcon({ color, isDarkMode, testID }: CategoryIconProps) {
    const theme = useTheme();
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} testID={testID}>
        {draw(color ? resolveColor(color, theme) : brandBlue(isDarkMode))}
      </Svg>
    );
  };

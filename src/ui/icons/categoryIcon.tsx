import type { ReactNode } from 'react';

import { Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface CategoryIconProps {
  /** Takes precedence over `isDarkMode`; an empty string is ignored. */
  color?: ColorReference | '';
  isDarkMode?: boolean;
  testID?: string;
}

export const brandBlue = (isDarkMode?: boolean): string =>
  isDarkMode ? colorTokens.primaryBlueDark : colorTokens.primaryBlue;

/**
 * Creates a fixed-size icon for a coverage or claim category. Some icons leave the lower part of the viewBox empty.
 * With the negative margin, a row centers only the part above, which is `pictureHeight` high.
 */
export const categoryIcon = (
  width: number,
  height: number,
  pictureHeight: number,
  render: (color: string) => ReactNode,
) =>
  function CategoryIcon({ color, isDarkMode, testID }: CategoryIconProps) {
    const theme = useTheme();
    return (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${width} ${height}`}
        style={{ marginBottom: pictureHeight - height }}
        testID={testID}
      >
        {render(color ? resolveColor(color, theme) : brandBlue(isDarkMode))}
      </Svg>
    );
  };

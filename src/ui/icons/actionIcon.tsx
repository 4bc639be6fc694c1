import type { ReactNode } from 'react';

import { Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface ActionIconProps {
  /** Defaults to the theme's `buttonColor` when omitted or empty. */
  color?: ColorReference | '';
  /** The icon keeps its aspect ratio and is centered in this box. */
  width?: number;
  height?: number;
  testID?: string;
}

/** Creates an icon in the theme's `buttonColor`. Its default size is that of its viewBox. */
export const actionIcon = (
  canvasWidth: number,
  canvasHeight: number,
  render: (color: string) => ReactNode,
  defaultTestID?: string,
) =>
  function ActionIcon({
    color,
    width = canvasWidth,
    height = canvasHeight,
    testID = defaultTestID,
  }: ActionIconProps) {
    const theme = useTheme();
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${canvasWidth} ${canvasHeight}`} testID={testID}>
        {render(resolveColor(color || '$buttonColor', theme))}
      </Svg>
    );
  };

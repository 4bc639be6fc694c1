import type { ReactNode } from 'react';

import { Svg } from '@ui/primitives/svg';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface ActionIconProps {
  /** Without one, or with an empty text, the icon has the theme's colour of actions. */
  color?: ColorReference | (string & {});
  /** The drawing keeps its shape and is centred in this box. */
  width?: number;
  height?: number;
  testID?: string;
}

/** An icon in the colour of actions. Its canvas is also its size until a caller gives another. */
export const actionIcon = (
  canvasWidth: number,
  canvasHeight: number,
  draw: (color: string) => ReactNode,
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
        {draw(resolveColor(color || '$buttonColor', theme))}
      </Svg>
    );
  };

import type { ReactNode } from 'react';

import { Circle, G, Svg } from '@ui/primitives/svg';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { type Palette, paletteFor } from './palette';
import type { PictureProps } from './scene';

/** Creates a 50x50 illustration shown next to a link's title. */
export const tile = (render: (palette: Palette) => ReactNode) =>
  function Tile({ width = 50, height = 50, testID }: PictureProps) {
    const palette = paletteFor(useIsDarkMode());
    return (
      <Svg width={width} height={height} viewBox="0 0 50 50" testID={testID}>
        <Circle cx={25} cy={25} r={21} fill={palette.backdrop} />
        <G stroke={palette.line} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          {render(palette)}
        </G>
      </Svg>
    );
  };

import type { ReactNode } from 'react';

import { Circle, Ellipse, G, Path, Svg } from '@ui/primitives/svg';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { type Palette, paletteFor } from './palette';

export interface PictureProps {
  width?: number;
  height?: number;
  testID?: string;
}

const Sparkles = ({ palette }: { palette: Palette }) => (
  <G strokeWidth={2.5} strokeLinecap="round">
    <Path d="M26 48v10M21 53h10M196 112v10M191 117h10" stroke={palette.teal} />
    <Circle cx={192} cy={38} r={4} stroke={palette.warm} />
    <Circle cx={24} cy={122} r={3} fill={palette.blue} />
  </G>
);

/**
 * Creates an empty-state illustration: objects on a round backdrop, 220x180, stroke width 2.5. It adapts to
 * the theme and is decorative; the adjacent text conveys the meaning.
 */
export const scene = (render: (palette: Palette) => ReactNode) =>
  function Scene({ width = 220, height = 180, testID }: PictureProps) {
    const palette = paletteFor(useIsDarkMode());
    const isNarrow = width <= height;
    return (
      <Svg width={width} height={height} viewBox={isNarrow ? '34 8 152 166' : '0 0 220 180'} testID={testID}>
        <Circle cx={110} cy={86} r={76} fill={palette.backdrop} />
        <Ellipse cx={110} cy={168} rx={58} ry={4} fill={palette.backdrop} />
        {!isNarrow && <Sparkles palette={palette} />}
        <G stroke={palette.line} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
          {render(palette)}
        </G>
      </Svg>
    );
  };

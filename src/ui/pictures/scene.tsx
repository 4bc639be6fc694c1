import type { ReactNode } from 'react';

import { Circle, Ellipse, G, Path, Svg } from '@ui/primitives/svg';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { type Ink, inkFor } from './ink';

export interface PictureProps {
  width?: number;
  height?: number;
  testID?: string;
}

const Sparkles = ({ ink }: { ink: Ink }) => (
  <G strokeWidth={2.5} strokeLinecap="round">
    <Path d="M26 48v10M21 53h10M196 112v10M191 117h10" stroke={ink.teal} />
    <Circle cx={192} cy={38} r={4} stroke={ink.warm} />
    <Circle cx={24} cy={122} r={3} fill={ink.blue} />
  </G>
);

/**
 * A picture for a screen that has nothing else to show: objects on a round backdrop, 220 by 180, drawn with one
 * line of 2.5. It follows the theme by itself, and the texts beside it say what it means.
 */
export const scene = (draw: (ink: Ink) => ReactNode) =>
  function Scene({ width = 220, height = 180, testID }: PictureProps) {
    const ink = inkFor(useIsDarkMode());
    const isNarrow = width <= height;
    return (
      <Svg width={width} height={height} viewBox={isNarrow ? '34 8 152 166' : '0 0 220 180'} testID={testID}>
        <Circle cx={110} cy={86} r={76} fill={ink.backdrop} />
        <Ellipse cx={110} cy={168} rx={58} ry={4} fill={ink.backdrop} />
        {!isNarrow && <Sparkles ink={ink} />}
        <G stroke={ink.line} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
          {draw(ink)}
        </G>
      </Svg>
    );
  };

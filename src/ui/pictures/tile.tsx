import type { ReactNode } from 'react';

import { Circle, G, Svg } from '@ui/primitives/svg';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { type Ink, inkFor } from './ink';
import type { PictureProps } from './scene';

/** A small picture that stands beside the name of what it opens, 50 by 50. */
export const tile = (draw: (ink: Ink) => ReactNode) =>
  function Tile({ width = 50, height = 50, testID }: PictureProps) {
    const ink = inkFor(useIsDarkMode());
    return (
      <Svg width={width} height={height} viewBox="0 0 50 50" testID={testID}>
        <Circle cx={25} cy={25} r={21} fill={ink.backdrop} />
        <G stroke={ink.line} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          {draw(ink)}
        </G>
      </Svg>
    );
  };

import { G, Path, Rect } from '@ui/primitives/svg';

import { scene } from './scene';

/** A test tube in front of a list. */
export const TestResultsEmptyPicture = scene(({ warm, teal, blue, paper, faint }) => (
  <G>
    <Rect x={62} y={38} width={78} height={104} rx={7} fill={blue} />
    <Rect x={70} y={50} width={62} height={84} rx={3} fill={paper} />
    <Rect x={84} y={30} width={34} height={16} rx={5} fill={warm} />
    <Path d="M80 66h.1M92 66h30M80 82h.1M92 82h30M80 98h.1M92 98h14" stroke={faint} strokeWidth={5} />
    <G transform="rotate(24 142 106)">
      <Path d="M131 66h22v64a11 11 0 0 1-22 0z" fill={paper} />
      <Path d="M131 98h22v32a11 11 0 0 1-22 0z" fill={teal} />
      <Path d="M127 66h30" strokeWidth={5} />
    </G>
  </G>
));

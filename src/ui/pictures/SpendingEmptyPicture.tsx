import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { scene } from './scene';

/** A wallet with a card in it. */
export const SpendingEmptyPicture = scene(({ warm, teal, blue, paper, faint }) => (
  <G>
    <Path d="M78 46l60-12a5 5 0 0 1 6 4l8 40H74l-0.5-26a6 6 0 0 1 4.5-6z" fill={warm} />
    <Path d="M76 58l72-3" strokeWidth={8} />
    <Rect x={54} y={66} width={108} height={72} rx={8} fill={blue} />
    <Path d="M54 82h108" stroke={faint} />
    <Path d="M132 92h34a4 4 0 0 1 4 4v20a4 4 0 0 1-4 4h-34a14 14 0 0 1 0-28z" fill={teal} />
    <Circle cx={134} cy={106} r={4} fill={paper} />
  </G>
));

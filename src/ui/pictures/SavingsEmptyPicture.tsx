import { Circle, Ellipse, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** Coins. */
export const SavingsEmptyPicture = scene(({ warm, teal, blue, paper, mark }) => (
  <G>
    <Path d="M60 122v13c0 5 12 9 27 9s27-4 27-9v-13" fill={teal} />
    <Path d="M60 108v14c0 5 12 9 27 9s27-4 27-9v-14" fill={blue} />
    <Ellipse cx={87} cy={108} rx={27} ry={9} fill={paper} />
    <Circle cx={128} cy={72} r={38} fill={warm} />
    <Circle cx={128} cy={72} r={28} strokeDasharray="1 8" stroke={mark} />
    <Path
      d="M138 62c-2-9-20-9-20 1c0 11 20 6 20 17c0 10-18 10-20 0M128 50v44"
      strokeWidth={4}
      stroke={mark}
    />
  </G>
));

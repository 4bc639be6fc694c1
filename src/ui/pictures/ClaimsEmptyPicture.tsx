import { Circle, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** Documents with a plus badge. */
export const ClaimsEmptyPicture = scene(({ paper, faint, teal, blue, mark }) => (
  <G>
    <Path
      d="M66 48l54-9a5 5 0 0 1 5.8 4.1l13.5 80a5 5 0 0 1-4.1 5.8l-54 9a5 5 0 0 1-5.8-4.1l-13.5-80a5 5 0 0 1 4.1-5.8z"
      fill={blue}
    />
    <Path d="M88 34h40l22 22v82a6 6 0 0 1-6 6H88a6 6 0 0 1-6-6V40a6 6 0 0 1 6-6z" fill={paper} />
    <Path d="M128 34v16a6 6 0 0 0 6 6h16z" fill={faint} />
    <Path d="M96 76h40M96 91h40M96 106h22" stroke={faint} strokeWidth={5} />
    <Circle cx={147} cy={133} r={18} fill={teal} />
    <Path d="M139 133h16M147 125v16" strokeWidth={4} stroke={mark} />
  </G>
));

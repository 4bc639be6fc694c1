import { Circle, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** A magnifier with no results. */
export const NoResultsPicture = scene(({ warm, teal, paper, faint }) => (
  <G>
    <Path d="M134 112l30 30" strokeWidth={12} />
    <Path d="M134 112l30 30" strokeWidth={6} stroke={warm} />
    <Circle cx={102} cy={78} r={46} fill={teal} />
    <Circle cx={102} cy={78} r={34} fill={paper} />
    <Path d="M84 70h36M84 86h20" stroke={faint} strokeWidth={5} strokeDasharray="1 9" />
  </G>
));

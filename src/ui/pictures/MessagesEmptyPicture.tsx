import { Circle, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** An open envelope with an empty letter. */
export const MessagesEmptyPicture = scene(({ warm, teal, blue, paper, faint }) => (
  <G>
    <Path d="M52 80l52-40a10 10 0 0 1 12 0l52 40v54a6 6 0 0 1-6 6H58a6 6 0 0 1-6-6z" fill={blue} />
    <Path d="M72 124V56a6 6 0 0 1 6-6h64a6 6 0 0 1 6 6v68z" fill={paper} />
    <Path d="M84 66h34M84 80h20" stroke={faint} strokeWidth={5} />
    <Circle cx={134} cy={66} r={6} fill={warm} />
    <Path d="M52 82l50 32a15 15 0 0 0 16 0l50-32v52a6 6 0 0 1-6 6H58a6 6 0 0 1-6-6z" fill={teal} />
    <Path d="M54 138l36-31M166 138l-36-31" />
  </G>
));

import { Circle, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** A celebratory check mark. */
export const ConfirmationPicture = scene(({ warm, teal, blue, mark }) => (
  <G>
    <Path
      d="M110 24l15 11l18.5-1l5 18l16 9.5l-6 17.5l6 17.5l-16 9.5l-5 18l-18.5-1l-15 11l-15-11l-18.5 1l-5-18l-16-9.5l6-17.5l-6-17.5l16-9.5l5-18l18.5 1z"
      fill={blue}
    />
    <Circle cx={110} cy={79} r={35} fill={teal} />
    <Path d="M94 80l11 11l21-23" stroke={mark} strokeWidth={7} />
    <Path d="M92 130l-9 24l13-5l8 11l6-22M128 130l9 24l-13-5l-8 11l-6-22" fill={warm} />
  </G>
));

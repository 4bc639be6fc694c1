import { G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** A heart in a speech bubble. */
export const ThankYouPicture = scene(({ warm, teal, shine }) => (
  <G>
    <Path
      d="M64 34h92a12 12 0 0 1 12 12v62a12 12 0 0 1-12 12h-34l-22 22v-22H64a12 12 0 0 1-12-12V46a12 12 0 0 1 12-12z"
      fill={teal}
    />
    <Path d="M110 106L86 81a16 16 0 0 1 24-21a16 16 0 0 1 24 21z" fill={warm} />
    <Path d="M94 73a6 6 0 0 1 5-6" stroke={shine} strokeWidth={4} />
  </G>
));

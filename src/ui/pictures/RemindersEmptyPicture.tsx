import { G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** A silent bell. */
export const RemindersEmptyPicture = scene(({ teal, warm, blue, shine }) => (
  <G>
    <Path d="M95 122a13 13 0 0 0 26 0" fill={warm} />
    <Path d="M108 32v-6" strokeWidth={5} />
    <Path
      d="M108 33a34 34 0 0 0-34 34v23l-10 24a5.5 5.5 0 0 0 5 7.5h78a5.5 5.5 0 0 0 5-7.5l-10-24V67a34 34 0 0 0-34-34z"
      fill={teal}
    />
    <Path d="M86 88V68a22 22 0 0 1 12-19.5" stroke={shine} strokeWidth={4} />
    <Path d="M148 58h16l-16 18h16M168 36h11l-11 12h11" stroke={blue} strokeWidth={4} />
  </G>
));

import { Circle, G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** A pin on a map. */
export const LocationSearchPicture = scene(({ warm, teal, blue, paper, faint }) => (
  <G>
    <Path d="M50 76l38-12v66l-38 12z" fill={paper} />
    <Path d="M88 64l44 12v66l-44-12z" fill={faint} />
    <Path d="M132 76l38-12v66l-38 12z" fill={paper} />
    <Path d="M58 122c14-22 30 2 46-12s22-16 50-12" stroke={teal} strokeWidth={4} strokeDasharray="1 9" />
    <Path d="M112 108c-17-18-27-32-27-45a27 27 0 0 1 54 0c0 13-10 27-27 45z" fill={blue} />
    <Circle cx={112} cy={62} r={11} fill={warm} />
  </G>
));

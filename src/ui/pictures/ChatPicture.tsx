import { G, Path } from '@ui/primitives/svg';

import { scene } from './scene';

/** Two speech bubbles. */
export const ChatPicture = scene(({ teal, blue, paper, mark }) => (
  <G>
    <Path
      d="M60 36h74a10 10 0 0 1 10 10v40a10 10 0 0 1-10 10H86l-18 16V96h-8a10 10 0 0 1-10-10V46a10 10 0 0 1 10-10z"
      fill={blue}
    />
    <Path d="M66 56h50M66 72h32" stroke={paper} strokeWidth={5} />
    <Path
      d="M104 82h56a10 10 0 0 1 10 10v32a10 10 0 0 1-10 10h-4v15l-17-15h-35a10 10 0 0 1-10-10V92a10 10 0 0 1 10-10z"
      fill={teal}
    />
    <Path d="M116 108h.1M132 108h.1M148 108h.1" stroke={mark} strokeWidth={7} />
  </G>
));

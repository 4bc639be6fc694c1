import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

/** A right-turn road sign. */
export const DirectionIcon = actionIcon(16, 16, (color) => (
  <Path
    d="M7.1.4a1.27 1.27 0 0 1 1.8 0l6.7 6.7a1.27 1.27 0 0 1 0 1.8l-6.7 6.7a1.27 1.27 0 0 1-1.8 0L.4 8.9a1.27 1.27 0 0 1 0-1.8zM4.9 11.2h1.4V8.3h2.9v2L12 7.6L9.2 4.9v2H6.3a1.4 1.4 0 0 0-1.4 1.4z"
    fill={color}
    fillRule="evenodd"
  />
));

import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

/** The filled form of `CurrentLocationIcon`. */
export const CurrentLocationInUseIcon = actionIcon(24, 24, (color) => (
  <Path d="M21.5 2.5l-19.5 8.1l8.3 3.1l3.1 8.3z" fill={color} />
));

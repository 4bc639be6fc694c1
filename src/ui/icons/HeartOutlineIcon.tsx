import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';
import { heart } from './shapes';

export const HeartOutlineIcon = actionIcon(20, 16, (color) => (
  <Path d={heart} stroke={color} strokeWidth={2} strokeLinejoin="round" />
));

import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';
import { handset } from './shapes';

export const PhoneOutlineIcon = actionIcon(24, 24, (color) => (
  <Path d={handset} transform="translate(3 3) scale(1.5)" stroke={color} strokeLinejoin="round" />
));

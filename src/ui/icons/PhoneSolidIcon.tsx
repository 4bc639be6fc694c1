import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';
import { handset } from './shapes';

export const PhoneSolidIcon = actionIcon(16, 17, (color) => (
  <Path d={handset} transform="translate(2 2.1)" fill={color} />
));

import { Polygon } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

export const CheckmarkIcon = actionIcon(24, 24, (color) => (
  <Polygon
    points="4.3,12.7 4.7,12.3 9.5,17.1 19.8,6.8 20.2,7.2 9.5,17.9"
    fill={color}
    stroke={color}
    strokeLinejoin="round"
  />
));

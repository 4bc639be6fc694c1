import { Circle, G, Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

/** A moving delivery truck. */
export const ShippingIcon = actionIcon(24, 12, (color) => (
  <G stroke={color} strokeWidth={1.25} strokeLinecap="round" strokeLinejoin="round">
    <Path d="M.75 2.5h3.5M1.75 5h2.5M.75 7.5h3.5" />
    <Path d="M8 9.5H7a.75.75 0 0 1-.75-.75v-7A.75.75 0 0 1 7 1h8.25v8.5H11.5M15.25 3.5h3.6l3.9 3v2.25a.75.75 0 0 1-.75.75h-.75M17.75 9.5h-2.5" />
    <Circle cx={9.75} cy={9.6} r={1.75} />
    <Circle cx={19.5} cy={9.6} r={1.75} />
  </G>
));

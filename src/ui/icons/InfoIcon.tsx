import { Circle, G, Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

/** A ring with the letter "i". */
export const InfoIcon = actionIcon(24, 24, (color) => (
  <G transform="translate(2 2)" fill={color}>
    <Path d="M10 0a10 10 0 1 0 0 20a10 10 0 0 0 0-20zM10 1.5a8.5 8.5 0 1 1 0 17a8.5 8.5 0 0 1 0-17z" />
    <Path d="M7.2 7.5H11v7h2.2V16h-6v-1.5h2.3V9H7.2z" />
    <Circle cx={10.3} cy={5.2} r={1} />
  </G>
));

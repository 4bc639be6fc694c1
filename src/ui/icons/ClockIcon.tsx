import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

/** Nine o'clock. */
export const ClockIcon = actionIcon(22, 22, (color) => (
  <Path
    d="M11 1.5a9.5 9.5 0 1 0 0 19a9.5 9.5 0 0 0 0-19zM11 2a9 9 0 1 1 0 18a9 9 0 0 1 0-18zM10.75 5.5h.5v5.75H7v-.5h3.75z"
    fill={color}
    stroke={color}
    strokeLinejoin="round"
  />
));

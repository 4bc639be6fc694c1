import { Path } from '@ui/primitives/svg';

import { actionIcon } from './actionIcon';

/** A person in a filled disc: a member of the plan. */
export const ProfileSolidIcon = actionIcon(20, 20, (color) => (
  <Path
    d="M10 0a10 10 0 1 1 0 20a10 10 0 0 1 0-20zM10 4.25a3.25 3.25 0 1 0 0 6.5a3.25 3.25 0 0 0 0-6.5zM3.9 15.7a7.9 7.9 0 0 0 12.2 0a6.9 5 0 0 0-12.2 0z"
    fill={color}
    fillRule="evenodd"
  />
));

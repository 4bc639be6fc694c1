import { Path } from '@ui/primitives/svg';

import { categoryIcon } from './categoryIcon';

/** A pair of round glasses. */
export const VisionIcon = categoryIcon(24, 24, 24, (color) => (
  <Path
    d="M6.5 10.75a4.25 4.25 0 1 0 0 8.5a4.25 4.25 0 0 0 0-8.5zM17.5 10.75a4.25 4.25 0 1 0 0 8.5a4.25 4.25 0 0 0 0-8.5zM10.6 14a2 2 0 0 1 2.8 0M2.25 15V9a4 4 0 0 1 3-3.9M21.75 15V9a4 4 0 0 0-3-3.9M4.75 15A1.75 1.75 0 0 1 6.5 13.25M15.75 15a1.75 1.75 0 0 1 1.75-1.75"
    stroke={color}
    strokeWidth={1.5}
    strokeLinecap="round"
  />
));

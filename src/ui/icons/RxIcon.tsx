import { Path } from '@ui/primitives/svg';

import { categoryIcon } from './categoryIcon';

/** A pill bottle. */
export const RxIcon = categoryIcon(25, 25, 20, (color) => (
  <Path
    d="M1.5 0h14A1.5 1.5 0 0 1 17 1.5v2A1.5 1.5 0 0 1 15.5 5h-14A1.5 1.5 0 0 1 0 3.5v-2A1.5 1.5 0 0 1 1.5 0zM1.5 6.2h14V18a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2zM6.48 11.72L4.96 13.24A2.4 2.4 0 0 0 8.36 16.64L9.88 15.12zM7.12 11.08L8.64 9.56A2.4 2.4 0 0 1 12.04 12.96L10.52 14.48z"
    fill={color}
    fillRule="evenodd"
  />
));

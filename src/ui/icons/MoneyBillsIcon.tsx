import { G, Path } from '@ui/primitives/svg';

import { categoryIcon } from './categoryIcon';

/** A bank note on top of another. */
export const MoneyBillsIcon = categoryIcon(25, 25, 17, (color) => (
  <G>
    <Path
      d="M5.5 0H23a2 2 0 0 1 2 2v9.5a2 2 0 0 1-2 2H5.5a2 2 0 0 1-2-2V2a2 2 0 0 1 2-2zM14.25 3.75a3 3 0 1 0 0 6a3 3 0 0 0 0-6zM5.25 1.75V4A2.25 2.25 0 0 0 7.5 1.75zM23.25 1.75H21A2.25 2.25 0 0 0 23.25 4zM5.25 11.75H7.5A2.25 2.25 0 0 0 5.25 9.5zM23.25 11.75V9.5A2.25 2.25 0 0 0 21 11.75z"
      fill={color}
      fillRule="evenodd"
    />
    <Path d="M.75 4v10.25a2 2 0 0 0 2 2H21" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
  </G>
));

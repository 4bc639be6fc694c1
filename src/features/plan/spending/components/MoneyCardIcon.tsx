import { categoryIcon } from '@ui/icons/categoryIcon';
import { Path } from '@ui/primitives/svg';

/** A payment card. */
export const MoneyCardIcon = categoryIcon(25, 25, 16, (color) => (
  <Path
    d="M2 0H18a2 2 0 0 1 2 2V4H0V2a2 2 0 0 1 2-2zM0 6H20V14a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2zM3 11V13H8V11zM3 8V10H10V8zM13 8V10H17V8z"
    fill={color}
    fillRule="evenodd"
  />
));

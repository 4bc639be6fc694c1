import { Path } from '@ui/primitives/svg';

import { categoryIcon } from './categoryIcon';

/** A car from the front. */
export const TransportationIcon = categoryIcon(23, 16, 16, (color) => (
  <Path
    d="M7.7 0h7.6a2.5 2.5 0 0 1 2.35 1.65L19.2 6a2.5 2.5 0 0 1 1.3 2.2v4.3a1 1 0 0 1-1 1H3.5a1 1 0 0 1-1-1V8.2A2.5 2.5 0 0 1 3.8 6l1.55-4.35A2.5 2.5 0 0 1 7.7 0zM7.9 1.6a1 1 0 0 0-.95.67L5.7 5.7h11.6l-1.25-3.43a1 1 0 0 0-.95-.67zM6 8.3a1.25 1.25 0 1 0 0 2.5a1.25 1.25 0 0 0 0-2.5zM17 8.3a1.25 1.25 0 1 0 0 2.5a1.25 1.25 0 0 0 0-2.5zM9.3 9h4.4v1.3H9.3zM1 3.5h1.6a.6.6 0 0 1 .57.8l-.43 1.3a.6.6 0 0 1-.57.4H1a1 1 0 0 1-1-1v-.5a1 1 0 0 1 1-1zM22 3.5h-1.6a.6.6 0 0 0-.57.8l.43 1.3a.6.6 0 0 0 .57.4H22a1 1 0 0 0 1-1v-.5a1 1 0 0 0-1-1zM3.5 14.2h3.5V15a1 1 0 0 1-1 1H4.5a1 1 0 0 1-1-1zM16 14.2h3.5V15a1 1 0 0 1-1 1H17a1 1 0 0 1-1-1z"
    fill={color}
    fillRule="evenodd"
  />
));

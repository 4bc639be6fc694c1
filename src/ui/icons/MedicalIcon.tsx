import { Path } from '@ui/primitives/svg';

import { categoryIcon } from './categoryIcon';

/** A heart with a pulse line. */
export const MedicalIcon = categoryIcon(25, 25, 25, (color) => (
  <Path
    d="M11.4 20.8L3.72 12.72A5.4 5.4 0 1 1 12.5 6.77A5.4 5.4 0 1 1 21.28 12.72L13.6 20.8a1.5 1.5 0 0 1-2.2 0zM4.6 13.65L8 13.65L9.53 10.59L12.57 18.3L15.03 12.65L16.6 12.65A1.5 1.5 0 1 0 16.6 11.35L14.17 11.35L12.63 14.9L9.67 7.41L7.2 12.35L3.38 12.35z"
    fill={color}
    fillRule="evenodd"
  />
));

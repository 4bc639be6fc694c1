import { G, Path } from '@ui/primitives/svg';

import { categoryIcon } from './categoryIcon';

/** A checked document on top of another. */
export const FilesMedicalIcon = categoryIcon(25, 25, 20, (color) => (
  <G>
    <Path
      d="M5 0h6.5v4.5a1.5 1.5 0 0 0 1.5 1.5H18v8.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V2a2 2 0 0 1 2-2zM13 0L18 4.7H13zM6.5 10.5L9.3 13.3L14.3 8.3L13.35 7.35L9.3 11.4L7.45 9.55z"
      fill={color}
      fillRule="evenodd"
    />
    <Path d="M.75 4.5v12.75a2 2 0 0 0 2 2H14" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
  </G>
));

import { lineIcon } from './lineIcon';

export const EyeIcon = lineIcon(
  'M2.75 12c1.9-4 5.3-6.25 9.25-6.25s7.35 2.25 9.25 6.25c-1.9 4-5.3 6.25-9.25 6.25s-7.35-2.25-9.25-6.25zM12 9a3 3 0 1 0 0 6a3 3 0 0 0 0-6z',
);

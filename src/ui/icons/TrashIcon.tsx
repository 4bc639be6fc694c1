import { lineIcon } from './lineIcon';

export const TrashIcon = lineIcon(
  'M4 6.25h16M9 6V4.25a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1V6M6 6.25l.8 12.6a2 2 0 0 0 2 1.9h6.4a2 2 0 0 0 2-1.9L18 6.25M10 10.5v6M14 10.5v6',
);

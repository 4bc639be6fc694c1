import { lineIcon } from './lineIcon';

export const SlidersIcon = lineIcon(
  'M3.75 7h8.5M17.25 7h3M14.75 4.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM3.75 17h3M11.75 17h8.5M9.25 14.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5z',
);

import { lineIcon } from './lineIcon';

export const LeafIcon = lineIcon(
  'M20.25 3.75c.5 9.5-3.25 14.75-9.25 14.75a6.25 6.25 0 0 1-6.25-6.25c0-5.5 5.5-8.5 15.5-8.5zM3.75 20.25c1.75-4.5 4.75-7.75 9.5-9.5',
);

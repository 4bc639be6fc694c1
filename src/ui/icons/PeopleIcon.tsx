import { lineIcon } from './lineIcon';

export const PeopleIcon = lineIcon(
  'M9 4.25a3.75 3.75 0 1 0 0 7.5a3.75 3.75 0 0 0 0-7.5zM2.75 19.75a6.25 5.25 0 0 1 12.5 0zM15.5 4.5a3.75 3.75 0 0 1 0 7M17.25 14.75a6.25 5.25 0 0 1 4 5h-2.5',
);

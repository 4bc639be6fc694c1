import { lineIcon } from './lineIcon';

export const CalendarIcon = lineIcon(
  'M5.75 5h12.5a2 2 0 0 1 2 2v11.75a2 2 0 0 1-2 2H5.75a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3.75 10h16.5M8 3v3.75M16 3v3.75',
);

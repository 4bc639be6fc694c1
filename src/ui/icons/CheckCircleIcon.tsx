import { lineIcon } from './lineIcon';

export const CheckCircleIcon = lineIcon(
  'M12 2.75a9.25 9.25 0 1 0 0 18.5a9.25 9.25 0 0 0 0-18.5zM7.75 12.25l3 3l5.5-6',
);

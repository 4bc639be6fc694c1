import { lineIcon } from './lineIcon';

export const SmileIcon = lineIcon(
  'M12 2.75a9.25 9.25 0 1 0 0 18.5a9.25 9.25 0 0 0 0-18.5zM8 14.25a4.75 4.75 0 0 0 8 0M9 9.25h.01M15 9.25h.01',
);

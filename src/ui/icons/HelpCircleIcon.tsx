import { lineIcon } from './lineIcon';

export const HelpCircleIcon = lineIcon(
  'M12 2.75a9.25 9.25 0 1 0 0 18.5a9.25 9.25 0 0 0 0-18.5zM9.3 9.5a2.75 2.75 0 1 1 4.1 2.4c-.9.5-1.4 1.05-1.4 2.1M12 16.75h.01',
);

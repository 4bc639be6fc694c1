import { lineIcon } from './lineIcon';

export const StethoscopeIcon = lineIcon(
  'M5.75 3.25h-1a1 1 0 0 0-1 1v4.25a5 5 0 0 0 10 0V4.25a1 1 0 0 0-1-1h-1M8.75 13.5v2a5 5 0 0 0 10 0v-2.25M18.75 8.75a2.25 2.25 0 1 0 0 4.5a2.25 2.25 0 0 0 0-4.5z',
);

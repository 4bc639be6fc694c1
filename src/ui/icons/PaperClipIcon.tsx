import { lineIcon } from './lineIcon';

export const PaperClipIcon = lineIcon(
  'M19.75 11.25l-7.9 7.9a4.75 4.75 0 0 1-6.7-6.7l8.1-8.1a3.2 3.2 0 0 1 4.5 4.5l-8 8a1.6 1.6 0 0 1-2.3-2.3l7.2-7.2',
);

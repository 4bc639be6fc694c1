import { lineIcon } from './lineIcon';

export const MailOpenIcon = lineIcon(
  'M3 10l7.9-6a1.8 1.8 0 0 1 2.2 0l7.9 6v8.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM3.5 10.25l7.4 5.1a2 2 0 0 0 2.2 0l7.4-5.1',
);

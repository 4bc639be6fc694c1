import { lineIcon } from './lineIcon';

export const ChatIcon = lineIcon(
  'M12 3.25c-5.1 0-9.25 3.6-9.25 8.1c0 2.4 1.2 4.6 3.1 6.1l-.85 3.3l4-1.6c.95.25 1.95.35 3 .35c5.1 0 9.25-3.6 9.25-8.15c0-4.5-4.15-8.1-9.25-8.1zM8 11.5h.01M12 11.5h.01M16 11.5h.01',
);

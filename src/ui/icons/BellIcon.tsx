import { lineIcon } from './lineIcon';

export const BellIcon = lineIcon(
  'M12 3.25a6 6 0 0 0-6 6v3.5l-1.7 3.35a.8.8 0 0 0 .7 1.15h14a.8.8 0 0 0 .7-1.15l-1.7-3.35v-3.5a6 6 0 0 0-6-6zM9.75 17.5v.75a2.25 2.25 0 0 0 4.5 0v-.75',
);

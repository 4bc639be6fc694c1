import { lineIcon } from './lineIcon';

export const ListIcon = lineIcon(
  'M8.5 6.5h11.5M8.5 12h11.5M8.5 17.5h11.5M4.25 6.5h.01M4.25 12h.01M4.25 17.5h.01',
);

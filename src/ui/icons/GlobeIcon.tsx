import { lineIcon } from './lineIcon';

export const GlobeIcon = lineIcon(
  'M12 2.75a9.25 9.25 0 1 0 0 18.5a9.25 9.25 0 0 0 0-18.5zM2.75 12h18.5M12 2.75c2.5 2.5 3.9 5.7 3.9 9.25s-1.4 6.75-3.9 9.25c-2.5-2.5-3.9-5.7-3.9-9.25s1.4-6.75 3.9-9.25z',
);

import { lineIcon } from './lineIcon';

export const MapIcon = lineIcon(
  'M3.5 6.5l5.5-2.5l6 2.5l5.5-2.5v13.5l-5.5 2.5l-6-2.5l-5.5 2.5zM9 4v13.5M15 6.5v13.5',
);

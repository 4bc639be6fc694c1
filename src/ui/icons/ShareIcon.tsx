import { lineIcon } from './lineIcon';

export const ShareIcon = lineIcon(
  'M12 15.25V3.25M7.75 7L12 2.75L16.25 7M8 10.75H6.75a2 2 0 0 0-2 2v6.5a2 2 0 0 0 2 2h10.5a2 2 0 0 0 2-2v-6.5a2 2 0 0 0-2-2H16',
);

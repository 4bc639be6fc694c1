import { lineIcon } from './lineIcon';

export const ExternalLinkIcon = lineIcon(
  'M13.75 3.75h6.5v6.5M20 4l-9.25 9.25M10 5.25H5.75a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V14',
);

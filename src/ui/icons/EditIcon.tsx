import { lineIcon } from './lineIcon';

export const EditIcon = lineIcon(
  'M11 4.75H5.75a2 2 0 0 0-2 2v11.5a2 2 0 0 0 2 2h11.5a2 2 0 0 0 2-2V13M17.4 3.9a1.9 1.9 0 0 1 2.7 2.7l-8.1 8.1l-3.6.9l.9-3.6z',
);

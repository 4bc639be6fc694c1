import { lineIcon } from './lineIcon';

export const AlertTriangleIcon = lineIcon(
  'M10.6 4.1L2.9 17.6a1.6 1.6 0 0 0 1.4 2.4h15.4a1.6 1.6 0 0 0 1.4-2.4L13.4 4.1a1.6 1.6 0 0 0-2.8 0zM12 9.25v4M12 16.5h.01',
);

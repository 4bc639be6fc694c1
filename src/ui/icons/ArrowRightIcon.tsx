import { lineIcon } from './lineIcon';

export const ArrowRightIcon = lineIcon('M4 12h16M14 6l6 6l-6 6');

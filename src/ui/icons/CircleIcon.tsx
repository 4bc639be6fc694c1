import { lineIcon } from './lineIcon';

export const CircleIcon = lineIcon('M12 2.75a9.25 9.25 0 1 0 0 18.5a9.25 9.25 0 0 0 0-18.5z');

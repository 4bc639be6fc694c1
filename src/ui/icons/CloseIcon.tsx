import { lineIcon } from './lineIcon';

export const CloseIcon = lineIcon('M6 6l12 12M18 6l-12 12');

import { lineIcon } from './lineIcon';

export const MinusIcon = lineIcon('M5 12h14');

import { lineIcon } from './lineIcon';

export const CurrentLocationIcon = lineIcon('M20.25 3.75l-16.75 6.85l7.4 2.5l2.5 7.4z');

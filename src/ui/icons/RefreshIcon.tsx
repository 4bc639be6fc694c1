import { lineIcon } from './lineIcon';

export const RefreshIcon = lineIcon('M20.25 4.25v5h-5M19.9 9.1a8.5 8.5 0 1 0 .3 5');

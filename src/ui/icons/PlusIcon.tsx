import { lineIcon } from './lineIcon';

export const PlusIcon = lineIcon('M12 5v14M5 12h14');

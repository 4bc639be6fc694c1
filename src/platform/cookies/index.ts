import type { Cookie } from './types';

export type { Cookie } from './types';

export const setCookie = (_cookie: Cookie): Promise<void> => Promise.resolve();
export const clearCookies = (): Promise<void> => Promise.resolve();

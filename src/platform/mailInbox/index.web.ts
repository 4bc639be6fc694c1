import type { OpenInbox } from './types';

/** A web page can't open an inbox. */
export const openInbox: OpenInbox = undefined;

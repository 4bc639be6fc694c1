import type { ReactNode } from 'react';

/** Browsers scroll the focused field into view automatically. */
export const KeyboardInset = ({ children }: { children: ReactNode }) => children;

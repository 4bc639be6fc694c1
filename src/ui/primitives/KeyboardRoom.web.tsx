import type { ReactNode } from 'react';

/** The browser brings the field into sight by itself. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => children;

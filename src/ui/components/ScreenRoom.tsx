import type { ReactNode } from 'react';

/** On iOS the scrolling body makes room for the keyboard itself, and the browser needs none. */
export const ScreenRoom = ({ children }: { children: ReactNode }) => children;

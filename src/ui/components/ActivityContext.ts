import { createContext } from 'react';

/** Call it when a text is edited or a screen scrolls. Typing and screen readers send the app no touches. */
export const ActivityContext = createContext<() => void>(() => undefined);

import { createContext } from 'react';

/** Called at every edit of a text field. Typing sends the app no touches. */
export const EditContext = createContext<() => void>(() => undefined);

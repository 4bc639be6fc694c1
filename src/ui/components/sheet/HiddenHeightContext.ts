import { createContext } from 'react';

/** Height of the sheet content that is off screen while the sheet isn't fully expanded. */
export const HiddenHeightContext = createContext(0);

import { createContext } from 'react';

/** How much of the sheet's content lies below the screen's edge, because the sheet isn't fully up. */
export const HiddenHeightContext = createContext(0);

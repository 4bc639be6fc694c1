import { createContext } from 'react';

/**
 * While loading, a screen renders placeholder values inside `<SkeletonContext value={{ isLoading: true }}>`.
 * Every `Skeleton` in it then shimmers in the shape of its content.
 */
export const SkeletonContext = createContext({ isLoading: false });

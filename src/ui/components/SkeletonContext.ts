import { createContext } from 'react';

/**
 * A screen draws its layout with placeholder values inside `<SkeletonContext value={{ isLoading: true }}>` while
 * its data loads; every `Skeleton` in it then shimmers in the shape of its content.
 */
export const SkeletonContext = createContext({ isLoading: false });

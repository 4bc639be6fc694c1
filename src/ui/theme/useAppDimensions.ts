import { useWindowDimensions } from 'react-native';

/** In a wider window the app is a centered column. */
export const maxAppWidth = 720;

/** The size of the app's column. Lay out with this, not with `useWindowDimensions`. */
export function useAppDimensions(): { width: number; height: number } {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, maxAppWidth), height };
}

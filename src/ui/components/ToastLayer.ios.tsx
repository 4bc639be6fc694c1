import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** iOS presents modal screens in front of the application's own view; only a window of its own lies above. */
export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay>{children}</FullWindowOverlay>
);

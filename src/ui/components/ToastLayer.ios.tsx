import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * iOS presents modal screens in front of the application's own view; only a window of its own lies above. VoiceOver
 * would take that window for a dialog and leave the screen out of reach.
 */
export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);

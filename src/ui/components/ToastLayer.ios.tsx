import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * iOS presents modal screens above the root view, so toasts need a window-level overlay. It must not be
 * marked as modal, or VoiceOver couldn't reach the screen behind it.
 */
export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);

import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

import { AboveModals } from '@ui/overlay/AboveModals';

/**
 * iOS presents modal screens above the root view, so toasts need a window-level overlay. It must not be
 * marked as modal, or VoiceOver couldn't reach the screen behind it.
 */
const Root = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);

export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <AboveModals root={Root}>{children}</AboveModals>
);

import { useDeferredValue, type ReactNode } from 'react';

interface AfterFirstPaintProps {
  /** Pass false to render the children right away. Only read on mount. */
  isEnabled?: boolean;
  children: ReactNode;
}

/**
 * Mounts its children in a background render, so they don't delay the first paint of a screen. They take no
 * space until then: use it for the end of a screen, or inside a box of fixed size.
 */
export const AfterFirstPaint = ({ isEnabled = true, children }: AfterFirstPaintProps): ReactNode =>
  useDeferredValue(true, !isEnabled) ? children : null;

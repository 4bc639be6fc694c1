import { startTransition, useEffect, useState, type ReactNode } from 'react';

interface AfterFirstPaintProps {
  /** Pass false to render the children right away. Once rendered, they stay. */
  isEnabled?: boolean;
  children: ReactNode;
}

/**
 * Mounts its children in a background render, so they don't delay the first paint of a screen. They take no
 * space until then: use it for the end of a screen, or inside a box of fixed size. A nested one waits for the paint
 * of its parent, which `useDeferredValue` would not.
 */
export function AfterFirstPaint({ isEnabled = true, children }: AfterFirstPaintProps): ReactNode {
  const [isMounted, setIsMounted] = useState(!isEnabled);
  useEffect(() => {
    if (!isMounted) startTransition(() => setIsMounted(true));
  }, [isMounted]);
  return isMounted || !isEnabled ? children : null;
}

import { useEffect } from 'react';

/** The screen, or whatever covers it: a dialog, a sheet or a menu. */
const layerOf = ({ target }: Event): Element | null =>
  (target as Element).closest('dialog, .sheet, [popover], [role="main"]');

/**
 * Screens change and dialogs close instantly on web, so the second click of a double click would hit whatever is now
 * in the same position, e.g. "Reset" after "Apply". This ignores that click, but no further ones: nobody clicks three
 * times by accident.
 */
export function useDoubleClickGuard(): void {
  useEffect(() => {
    // Weak, to release a member's last screen after the sign-out.
    let clickedLayer: WeakRef<Element> | null = null;
    const onClick = (event: MouseEvent) => {
      const layer = layerOf(event);
      if (event.detail === 2 && layer !== (clickedLayer?.deref() ?? null)) {
        event.stopPropagation();
        // A link would open nevertheless.
        event.preventDefault();
      } else clickedLayer = layer && new WeakRef(layer);
    };
    document.addEventListener('click', onClick, true);
    return () => document.removeEventListener('click', onClick, true);
  }, []);
}

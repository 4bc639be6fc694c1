import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

import { maxAppWidth } from '@ui/theme/useAppDimensions';

interface LayerProps {
  zIndex?: number;
  children: ReactNode;
}

/** See Layer.tsx. */
export const Layer = ({ zIndex = 1, children }: LayerProps) =>
  createPortal(
    <div
      className="layer"
      style={{
        position: 'fixed',
        inset: 0,
        maxWidth: maxAppWidth,
        margin: '0 auto',
        // Unlike "hidden", this can't be scrolled by focusing something below the screen's edge.
        overflow: 'clip',
        pointerEvents: 'none',
        zIndex,
      }}
    >
      {children}
    </div>,
    document.body,
  );

/** No host is needed on web: layers are portals into `document.body`. */
export const LayerHost = () => null;

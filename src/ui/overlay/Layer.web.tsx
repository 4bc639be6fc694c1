import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

interface LayerProps {
  zIndex?: number;
  children: ReactNode;
}

/** See Layer.tsx. */
export const Layer = ({ zIndex = 1, children }: LayerProps) =>
  createPortal(
    <div style={{ position: 'fixed', inset: 0, overflow: 'hidden', pointerEvents: 'none', zIndex }}>
      {children}
    </div>,
    document.body,
  );

/** The browser puts layers at the end of the page by itself. */
export const LayerHost = () => null;

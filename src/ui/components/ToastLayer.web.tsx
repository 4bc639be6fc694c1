import { type ReactNode, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';

import { topDialog } from '@ui/overlay/topDialog';
import { maxAppWidth } from '@ui/theme/useAppDimensions';
import { APP_Z_INDEX } from '@ui/theme/zIndex';

const createLayer = () => {
  const layer = document.createElement('div');
  layer.popover = 'manual';
  Object.assign(layer.style, {
    position: 'fixed',
    inset: '0 0 auto',
    zIndex: APP_Z_INDEX.TOAST,
    width: '100%',
    maxWidth: `${maxAppWidth}px`,
    margin: '0 auto',
    padding: 0,
    border: 0,
    overflow: 'visible',
    background: 'none',
    pointerEvents: 'none',
  });
  return layer;
};

/**
 * A popover, since sheets cover the root element; Safari 16 and Firefox 115 go by its z-index. It moves into the top
 * dialog, because an open dialog covers earlier popovers and makes everything outside it inert.
 */
export const ToastLayer = ({ children }: { children: ReactNode }) => {
  const [layer] = useState(createLayer);

  useLayoutEffect(() => {
    const moveToTop = () => {
      const top = topDialog();
      if (layer.parentElement === top) return;
      top.append(layer);
      layer.showPopover?.();
    };
    moveToTop();
    const dialogs = new MutationObserver(moveToTop);
    dialogs.observe(document.body, { subtree: true, attributeFilter: ['open'] });
    return () => {
      dialogs.disconnect();
      layer.remove();
    };
  }, [layer]);

  return createPortal(children, layer);
};

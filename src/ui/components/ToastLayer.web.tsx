import { type ReactNode, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';

import { maxAppWidth } from '@ui/theme/useAppDimensions';

const createLayer = () => {
  const layer = document.createElement('div');
  layer.popover = 'manual';
  Object.assign(layer.style, {
    inset: '0 0 auto',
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
 * A popover, since sheets cover the root element. It moves into the top dialog, because an open dialog covers earlier
 * popovers and makes everything outside it inert.
 */
export const ToastLayer = ({ children }: { children: ReactNode }) => {
  const [layer] = useState(createLayer);

  useLayoutEffect(() => {
    const moveToTop = () => {
      const top = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
      if (layer.parentElement === top) return;
      top.append(layer);
      layer.showPopover();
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

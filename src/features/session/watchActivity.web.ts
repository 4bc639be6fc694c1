const isFrame = (target: unknown) => target instanceof HTMLIFrameElement;

/**
 * On web, wheel and keyboard events also count as activity, and modals render outside the monitor's view,
 * so this listens on the document. The page gets no events from inside an iframe, so there the focus that enters it and
 * the pages that it loads have to do.
 */
export function watchActivity(onUse: () => void): () => void {
  const onLoad = ({ target }: Event) => {
    if (isFrame(target)) onUse();
  };
  // Moving the focus into an iframe blurs the window. In Firefox, the iframe becomes the active element only later.
  const onBlur = () =>
    setTimeout(() => {
      if (isFrame(document.activeElement)) onUse();
    });
  // A screen reader that reads on only scrolls. Nothing in the app scrolls again and again by itself.
  const listeners = { pointerdown: onUse, wheel: onUse, scroll: onUse, keydown: onUse, load: onLoad };
  const all = Object.entries(listeners);
  const options = { capture: true, passive: true };
  all.forEach(([type, listener]) => document.addEventListener(type, listener, options));
  window.addEventListener('blur', onBlur);
  return () => {
    all.forEach(([type, listener]) => document.removeEventListener(type, listener, options));
    window.removeEventListener('blur', onBlur);
  };
}

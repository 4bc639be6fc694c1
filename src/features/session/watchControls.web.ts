const isTyping = ({ target }: Event) => target instanceof Element && target.matches('input, textarea');

/**
 * On web, wheel and keyboard events also count as activity, and modals render outside the monitor's view,
 * so this listens on the document. As on native, typing doesn't count.
 */
export function watchControls(onUse: () => void): () => void {
  const onKey = (event: Event) => {
    if (!isTyping(event)) onUse();
  };
  const listeners = { pointerdown: onUse, wheel: onUse, keydown: onKey };
  const all = Object.entries(listeners);
  const options = { capture: true, passive: true };
  all.forEach(([type, listener]) => document.addEventListener(type, listener, options));
  return () => all.forEach(([type, listener]) => document.removeEventListener(type, listener, options));
}

const isTyping = ({ target }: Event) => target instanceof Element && target.matches('input, textarea');

/**
 * In the browser the mouse wheel and the keyboard take the place of touches, and windows above the screens are no
 * part of it. Typing doesn't count, as on phones.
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

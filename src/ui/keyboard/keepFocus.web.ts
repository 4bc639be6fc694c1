import type { HostInstance } from 'react-native';

/** Where the Tab key stops. */
const controls = 'a[href], button:enabled, input, textarea, [tabindex="0"]';

let usesKeyboard = false;
let previousFocus: Element | null = null;

/** What can take the focus when `control` disappears, the best choice last. */
function placesBefore(control: HTMLElement): Element[] {
  const layer = control.closest('[role="main"], dialog:not(.alert), .sheet');
  // What a toast or an alert contains goes with it, so the focus goes back to where it was.
  if (!layer) return previousFocus ? [previousFocus] : [];
  return [...layer.querySelectorAll(controls)].filter(
    (place) => place.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
}

function focusLast(places: Element[]) {
  const place = places.findLast((element) => element.getClientRects().length > 0);
  (place as HTMLElement | undefined)?.focus({ preventScroll: true });
}

/** See keepFocus.ts. */
export function focusBefore(control: HostInstance | null): void {
  const element = control as unknown as HTMLElement | null;
  if (usesKeyboard && element && element === document.activeElement) focusLast(placesBefore(element));
}

function onFocusOut({ target, relatedTarget }: FocusEvent) {
  if (relatedTarget || !usesKeyboard || !(target instanceof HTMLElement)) return;
  if (target.matches('button:disabled')) {
    // A browser only focuses an enabled button. The app ignores its presses, and `aria-disabled` stays.
    target.removeAttribute('disabled');
    target.focus({ preventScroll: true });
    return;
  }
  // Chrome sends this event just before it removes the element.
  const places = placesBefore(target);
  queueMicrotask(() => {
    if (!target.isConnected && document.activeElement === document.body) focusLast(places);
  });
}

/**
 * Keyboard users would lose their place when the focused control gets disabled, like "Save" while it saves, or
 * disappears, like "Try Again". The first keeps the focus; for the second it moves to the control before.
 */
export function installFocusKeeper(): void {
  const noteInput = ({ type }: Event) => {
    usesKeyboard = type === 'keydown';
  };
  document.addEventListener('keydown', noteInput, true);
  document.addEventListener('pointerdown', noteInput, true);
  document.addEventListener('focusin', ({ relatedTarget }) => {
    const previous = relatedTarget as Element | null;
    // An alert about a failed request follows a loading dialog, which is gone when the alert closes.
    if (!previous?.closest('dialog')) previousFocus = previous;
  });
  document.addEventListener('focusout', onFocusOut);
}

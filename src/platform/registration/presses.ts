/** Shorter movements are still presses. */
const slop = 8;

/** The start of a press, until the mouse has moved too far for one. */
let start: MouseEvent | undefined;

/**
 * A mouse moves a little during a press, which can select a letter of the label. React Native Web ignores a press that
 * selects text, so hide that from it. A longer movement still selects text, such as a phone number to copy.
 */
export function keepPresses(): void {
  window.addEventListener('mousedown', (event) => {
    start = getComputedStyle(event.target as Element).cursor === 'pointer' ? event : undefined;
  });
  window.addEventListener('mousemove', ({ clientX, clientY }) => {
    if (start && Math.hypot(clientX - start.clientX, clientY - start.clientY) >= slop) start = undefined;
  });
  window.addEventListener('mouseup', () => {
    if (start) getSelection()?.removeAllRanges();
    start = undefined;
  });
  window.addEventListener('selectionchange', (event) => start && event.stopPropagation(), true);
}

/** Shorter movements are still presses. */
const slop = 8;

/** Leaves a focused field alone: it would lose its caret, and what the member types with it. */
const deselect = () => {
  const selection = getSelection();
  if (!selection?.isCollapsed) selection?.removeAllRanges();
};

/** Where a press has started, until the mouse has moved too far for one. */
let start: { x: number; y: number } | undefined;

/**
 * A mouse moves a little during a press, which can select a letter of the label. React Native Web ignores a press that
 * selects text, so hide that from it. A longer movement still selects text, such as a phone number to copy.
 */
export function keepPresses(): void {
  window.addEventListener('mousedown', ({ button, ctrlKey, target, x, y }) => {
    // With Control, a Mac opens the browser's menu, whose "Copy" needs the selection.
    const isPress = button === 0 && !ctrlKey && getComputedStyle(target as Element).cursor === 'pointer';
    start = isPress ? { x, y } : undefined;
    // Otherwise the browser would drag the selected text, which ends the press.
    if (isPress) deselect();
  });
  window.addEventListener('mousemove', ({ x, y }) => {
    if (start && Math.hypot(x - start.x, y - start.y) >= slop) start = undefined;
  });
  window.addEventListener('mouseup', () => {
    if (start) deselect();
    start = undefined;
  });
  window.addEventListener('selectionchange', (event) => start && event.stopPropagation(), true);
}

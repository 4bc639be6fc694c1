import type { KeyboardEvent } from 'react';

const focusable = 'a[href], button, input, select, textarea, iframe, [tabindex]';

/** Focus trap: Tab and Shift+Tab wrap around instead of moving to the browser UI. */
export const trapFocus = (event: KeyboardEvent<HTMLElement>): void => {
  const isInnermost = (event.target as Element).closest('dialog') === event.currentTarget;
  if (event.key !== 'Tab' || !isInnermost) return;
  const controls = [...event.currentTarget.querySelectorAll<HTMLElement>(focusable)].filter(
    (control) => control.tabIndex >= 0 && !control.hasAttribute('disabled') && control.offsetParent !== null,
  );
  if (controls.length === 0) {
    event.preventDefault();
    return;
  }
  const first = controls[0];
  const last = controls[controls.length - 1];
  const leaves = event.shiftKey ? [first, event.currentTarget] : [last];
  if (!leaves.some((control) => control === document.activeElement)) return;
  event.preventDefault();
  (event.shiftKey ? last : first).focus();
};

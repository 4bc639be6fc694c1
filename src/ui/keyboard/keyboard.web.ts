import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

const steps: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

const enabled = ':not([aria-disabled="true"])';

function moveWithinGroup(item: HTMLElement, event: KeyboardEvent) {
  const group = item.closest<HTMLElement>('[role="radiogroup"], [role="tablist"]');
  if (!group) return;
  const items = [...group.querySelectorAll<HTMLElement>(`[role="${item.getAttribute('role')}"]${enabled}`)];
  const next = items.at((items.indexOf(item) + steps[event.key]) % items.length);
  // Keeps the page from scrolling.
  event.preventDefault();
  next?.focus();
  if (!group.dataset.manualActivation) next?.click();
}

const pressedWithSpace = /^(button|checkbox|combobox|radio|switch|tab)$/;

/** Whether the key acts as a press here. Elsewhere Enter types a line break, and Space types or scrolls. */
const isPress = (key: string, target: HTMLElement): boolean =>
  key === ' '
    ? pressedWithSpace.test(target.getAttribute('role') ?? target.localName)
    : key === 'Escape' || (key === 'Enter' && !target.matches('textarea'));

function onKeyDown(event: KeyboardEvent) {
  const { target, key, altKey, ctrlKey, metaKey, repeat } = event;
  if (!(target instanceof HTMLElement)) return;
  // A key that is held down must not also press what the first press has opened.
  if (repeat && isPress(key, target)) {
    event.preventDefault();
    event.stopPropagation();
    return;
  }
  if (altKey || ctrlKey || metaKey) return;
  if (key in steps && target.matches('[role="radio"], [role="tab"]')) moveWithinGroup(target, event);
  // React Native Web leaves Enter on a link to the browser, which only handles it for an anchor with an href.
  if (key === 'Enter' && target.matches(`[role="link"]:not([href])${enabled}`)) {
    // Otherwise the key also presses the button that gets the focus when the link opens a dialog.
    event.preventDefault();
    target.click();
  }
}

/** Gives ARIA roles the keys of their HTML counterparts. Uses the capture phase: pressables stop propagation. */
export const installKeyboardSupport = (): void => document.addEventListener('keydown', onKeyDown, true);

export const manualActivation: object = { dataSet: { manualActivation: 'true' } };

export function useEscapeKey(onEscape?: () => void): void {
  const navigation = use(NavigationContext);
  const isEnabled = onEscape !== undefined;
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented || !navigation?.isFocused()) return;
    // Otherwise the browser also closes the dialog that `onEscape` may open.
    event.preventDefault();
    onEscape?.();
  });
  useEffect(() => {
    if (!isEnabled) return undefined;
    const listener = (event: KeyboardEvent) => onKey(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, [isEnabled]);
}

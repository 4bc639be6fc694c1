import { addBackHandler } from '@platform/backHandler';
import { focusTitleIfLost } from '@platform/screenTitle';

import { dialogElement } from './dialogElement';
import type { AlertButton, AlertRequest } from './types';

export type { AlertButton, AlertRequest } from './types';

/** The open alerts, each with the function that removes its back handler. */
const openAlerts = new Map<HTMLDialogElement, () => void>();

function remove(dialog: HTMLDialogElement): void {
  openAlerts.get(dialog)?.();
  openAlerts.delete(dialog);
  dialog.close();
  // Firefox sends no `focusout` when it removes the focused element.
  dialog.querySelector<HTMLElement>(':focus')?.blur();
  dialog.remove();
  focusTitleIfLost();
}

/** Traps focus: Tab cycles through the buttons instead of leaving the dialog. */
function moveFocus(controls: readonly HTMLElement[], step: number): void {
  const current = controls.findIndex((control) => control === document.activeElement);
  controls.at((current + step) % controls.length)?.focus();
}

/** Uses a modal <dialog>, which blocks the rest of the page and restores focus on close. */
export function showAlert(request: AlertRequest): void {
  const { buttons = [{ text: 'OK' }], cancelable = false } = request;
  const { dialog, controls } = dialogElement(request, buttons);

  const choose = (button?: AlertButton) => {
    remove(dialog);
    button?.onPress?.();
  };
  const cancelButton = buttons.find(({ style }) => style === 'cancel');
  const cancel = () => {
    if (cancelButton || cancelable) choose(cancelButton);
  };
  const handleCancel = (event: Event) => {
    event.preventDefault();
    cancel();
  };

  controls.forEach((control, index) => control.addEventListener('click', () => choose(buttons[index])));
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog && cancelable) handleCancel(event);
  });
  dialog.addEventListener('keydown', (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') handleCancel(event);
    if (event.key !== 'Tab') return;
    event.preventDefault();
    moveFocus(controls, event.shiftKey ? -1 : 1);
  });
  // Fired by the mobile back gesture. On a repeat, browsers close the dialog regardless.
  dialog.addEventListener('cancel', handleCancel);
  dialog.addEventListener('close', () => {
    if (openAlerts.has(dialog)) dialog.showModal();
  });

  document.body.append(dialog);
  openAlerts.set(dialog, addBackHandler(cancel));
  dialog.showModal();
  const preferred = buttons.findIndex(({ isPreferred }) => isPreferred);
  controls[Math.max(0, preferred)].focus();
}

export const dismissAlerts = async (): Promise<void> => [...openAlerts.keys()].forEach(remove);

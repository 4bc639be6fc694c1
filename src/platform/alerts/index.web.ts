import { dialogElement } from './dialogElement';
import type { AlertButton, AlertRequest } from './types';

export type { AlertButton, AlertRequest } from './types';

const openAlerts = new Set<HTMLDialogElement>();

function remove(dialog: HTMLDialogElement): void {
  openAlerts.delete(dialog);
  dialog.close();
  dialog.remove();
}

/** Tab goes round among the buttons instead of out to the browser. */
function moveFocus(controls: readonly HTMLElement[], step: number): void {
  const current = controls.findIndex((control) => control === document.activeElement);
  controls.at((current + step) % controls.length)?.focus();
}

/** The browser's own modal dialog covers everything else and gives the focus back when it closes. */
export function showAlert(request: AlertRequest): void {
  const { buttons = [{ text: 'OK' }], cancelable = false } = request;
  const { dialog, controls } = dialogElement(request, buttons);

  const choose = (button?: AlertButton) => {
    remove(dialog);
    button?.onPress?.();
  };
  const cancelButton = buttons.find(({ style }) => style === 'cancel');
  const leave = (event: Event) => {
    event.preventDefault();
    if (cancelButton || cancelable) choose(cancelButton);
  };

  controls.forEach((control, index) => control.addEventListener('click', () => choose(buttons[index])));
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog && cancelable) leave(event);
  });
  dialog.addEventListener('keydown', (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') leave(event);
    if (event.key !== 'Tab') return;
    event.preventDefault();
    moveFocus(controls, event.shiftKey ? -1 : 1);
  });
  // The back gesture of phones. When it is repeated, browsers close the dialog without asking.
  dialog.addEventListener('cancel', leave);
  dialog.addEventListener('close', () => {
    if (openAlerts.has(dialog)) dialog.showModal();
  });

  document.body.append(dialog);
  openAlerts.add(dialog);
  dialog.showModal();
  const preferred = buttons.findIndex(({ isPreferred }) => isPreferred);
  controls[Math.max(0, preferred)].focus();
}

export const dismissAlerts = async (): Promise<void> => openAlerts.forEach(remove);

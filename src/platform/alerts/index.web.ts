import { element } from './element';
import { alertStyle } from './style';
import type { AlertButton, AlertRequest } from './types';

export type { AlertButton, AlertRequest } from './types';

const openAlerts = new Set<HTMLDialogElement>();
let shownBefore = 0;

const addStyleOnce = () => {
  if (shownBefore === 0) document.head.append(element('style', {}, [alertStyle]));
  shownBefore += 1;
};

const buttonElement = ({ text, style, isPreferred }: AlertButton) =>
  element(
    'button',
    {
      type: 'button',
      class: `is-${style ?? 'default'}${isPreferred || style === 'cancel' ? ' is-strong' : ''}`,
    },
    [text],
  );

/** The browser's own modal dialog keeps the focus inside, covers everything else and gives the focus back. */
export function showAlert(request: AlertRequest): void {
  const { title, message, buttons = [{ text: 'OK' }], cancelable = false } = request;
  addStyleOnce();
  const id = `alert-${shownBefore}`;
  const controls = buttons.map(buttonElement);
  const dialog = element(
    'dialog',
    {
      class: 'alert',
      role: 'alertdialog',
      'aria-labelledby': id,
      ...(message && { 'aria-describedby': `${id}-text` }),
    },
    [
      element('div', { class: 'alert-text' }, [
        element('h2', { id }, [title]),
        ...(message ? [element('p', { id: `${id}-text` }, [message])] : []),
      ]),
      element('div', { class: 'alert-buttons' }, controls),
    ],
  );

  const close = (chosen?: AlertButton) => {
    openAlerts.delete(dialog);
    dialog.close();
    dialog.remove();
    chosen?.onPress?.();
  };
  controls.forEach((control, index) => control.addEventListener('click', () => close(buttons[index])));

  const cancelButton = buttons.find(({ style }) => style === 'cancel');
  const leave = () => {
    if (cancelButton || cancelable) close(cancelButton);
  };
  dialog.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    leave();
  });
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog && cancelable) close(cancelButton);
  });

  document.body.append(dialog);
  openAlerts.add(dialog);
  dialog.showModal();
  controls[
    Math.max(
      0,
      buttons.findIndex(({ isPreferred }) => isPreferred),
    )
  ].focus();
}

export const dismissAlerts = (): Promise<void> => {
  for (const dialog of openAlerts) {
    dialog.close();
    dialog.remove();
  }
  openAlerts.clear();
  return Promise.resolve();
};

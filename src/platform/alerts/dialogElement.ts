import { element } from './element';
import { alertStyle } from './style';
import type { AlertButton, AlertRequest } from './types';

let dialogCount = 0;

const addStyleOnce = () => {
  if (dialogCount === 0) document.head.append(element('style', {}, [alertStyle]));
  dialogCount += 1;
};

const buttonElement = ({ text, style = 'default', isPreferred }: AlertButton) => {
  const weight = isPreferred || style === 'cancel' ? 'is-strong' : '';
  return element('button', { type: 'button', class: `is-${style} ${weight}` }, [text]);
};

/** Labeled by its title and described by its message, as screen readers expect of an alert dialog. */
export function dialogElement({ title, message }: AlertRequest, buttons: readonly AlertButton[]) {
  addStyleOnce();
  const id = `alert-${dialogCount}`;
  const controls = buttons.map(buttonElement);
  const description = message ? [element('p', { id: `${id}-text` }, [message])] : [];
  const dialog = element(
    'dialog',
    {
      class: 'alert',
      role: 'alertdialog',
      'aria-labelledby': id,
      ...(message && { 'aria-describedby': `${id}-text` }),
    },
    [
      element('div', { class: 'alert-text' }, [element('h2', { id }, [title]), ...description]),
      element('div', { class: 'alert-buttons' }, controls),
    ],
  );
  return { dialog, controls };
}

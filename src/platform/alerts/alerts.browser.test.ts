/** @jest-environment jsdom */
import { dismissAlerts, showAlert } from './index.web';

// jsdom has the dialog element but doesn't implement showModal() or close().
HTMLDialogElement.prototype.showModal = function open() {
  this.open = true;
};
HTMLDialogElement.prototype.close = function close() {
  this.open = false;
};

const dialog = () => document.querySelector('dialog');
const press = (name: string) =>
  [...document.querySelectorAll('button')].find(({ textContent }) => textContent === name)?.click();
const type = (key: string, shiftKey = false) =>
  dialog()?.dispatchEvent(new KeyboardEvent('keydown', { key, shiftKey, bubbles: true }));

const choices = { onRemove: jest.fn(), onCancel: jest.fn() };
const showConfirmation = (cancelable?: boolean) =>
  showAlert({
    title: 'Remove?',
    message: 'This cannot be undone.',
    cancelable,
    buttons: [
      { text: 'Cancel', style: 'cancel', onPress: choices.onCancel },
      { text: 'Remove', style: 'destructive', onPress: choices.onRemove },
    ],
  });

beforeEach(() => jest.clearAllMocks());
afterEach(dismissAlerts);

it('is labeled and described for screen readers, and focuses its first button', () => {
  showConfirmation();
  const text = (attribute: string) =>
    document.getElementById(dialog()?.getAttribute(attribute) ?? '')?.textContent;
  expect(dialog()?.getAttribute('role')).toBe('alertdialog');
  expect(text('aria-labelledby')).toBe('Remove?');
  expect(text('aria-describedby')).toBe('This cannot be undone.');
  expect(document.activeElement?.textContent).toBe('Cancel');
});

it('traps focus within its buttons', () => {
  showConfirmation();
  const focused = ['Tab', 'Tab', 'Tab'].map((key) => {
    type(key);
    return document.activeElement?.textContent;
  });
  type('Tab', true);
  expect([...focused, document.activeElement?.textContent]).toEqual(['Remove', 'Cancel', 'Remove', 'Cancel']);
});

it('closes on a button press and treats Escape as cancel', () => {
  showConfirmation();
  press('Remove');
  expect(dialog()).toBeNull();
  showConfirmation();
  type('Escape');
  expect(dialog()).toBeNull();
  expect([choices.onRemove, choices.onCancel].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

it('moves the focus off its button, since Firefox sends no event for a removed one', () => {
  showConfirmation();
  const onFocusOut = jest.fn();
  document.addEventListener('focusout', onFocusOut, { once: true });
  press('Cancel');
  expect(onFocusOut).toHaveBeenCalledTimes(1);
});

it('stays open when it is not cancelable', () => {
  showAlert({ title: 'Update Needed', buttons: [{ text: 'Update' }] });
  type('Escape');
  dialog()?.click();
  expect(dialog()?.open).toBe(true);
});

it('dismisses all alerts without calling their handlers', async () => {
  showConfirmation();
  showConfirmation();
  await dismissAlerts();
  expect(dialog()).toBeNull();
  expect(choices.onCancel).not.toHaveBeenCalled();
});

/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Pressable, Text } from 'react-native';

import { Overlay } from './Overlay';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

// jsdom has <dialog>, but doesn't implement showModal() or close().
HTMLDialogElement.prototype.showModal = function open() {
  this.open = true;
};
HTMLDialogElement.prototype.close = function close() {
  this.open = false;
};

const dialog = () => document.querySelector('dialog');

const renderOverlay = async (onClose?: () => void) => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const show = (isVisible: boolean) =>
    act(async () =>
      root.render(
        <Overlay isVisible={isVisible} onClose={onClose} aria-label="Filters">
          {['First', 'Last'].map((name) => (
            <Pressable key={name} role="button" id={name}>
              <Text>{name}</Text>
            </Pressable>
          ))}
        </Overlay>,
      ),
    );
  await show(true);
  return show;
};

const press = (key: string, shiftKey = false) =>
  document.activeElement?.dispatchEvent(
    new KeyboardEvent('keydown', { key, shiftKey, bubbles: true, cancelable: true }),
  );

afterEach(() => document.body.replaceChildren());

it('opens as a labeled dialog and closes when hidden', async () => {
  const show = await renderOverlay();
  expect(dialog()).toMatchObject({ open: true, ariaLabel: 'Filters' });
  await show(false);
  expect(dialog()?.open).toBe(false);
});

it('ignores the events of a dialog inside it', async () => {
  const [onClose, onCloseInner] = [jest.fn(), jest.fn()];
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(
      <Overlay isVisible onClose={onClose}>
        <Overlay isVisible onClose={onCloseInner} testID="inner">
          <Text>Saving</Text>
        </Overlay>
      </Overlay>,
    ),
  );
  const cancel = new Event('cancel', { cancelable: true });
  act(() => void document.querySelector('[data-testid=inner]')?.dispatchEvent(cancel));
  expect(cancel.defaultPrevented).toBe(true);
  expect([onCloseInner, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});

it('calls onClose on Escape', async () => {
  const onClose = jest.fn();
  await renderOverlay(onClose);
  act(() => document.getElementById('First')?.focus());
  press('Escape');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(dialog()?.open).toBe(true);
});

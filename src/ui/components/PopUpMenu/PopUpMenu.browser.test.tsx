/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

import { PopUpMenu } from './index';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

// The test's browser has neither the top layer nor a layout.
HTMLElement.prototype.showPopover = jest.fn();
HTMLElement.prototype.scrollIntoView = jest.fn();

const items = ['5 miles', '10 miles', '25 miles'].map((title) => ({ id: title, title }));

const face = () => document.querySelector<HTMLElement>('[role=combobox]')!;
const reached = () =>
  document.getElementById(face().getAttribute('aria-activedescendant') ?? '')?.textContent;
const press = (key: string) => {
  const event = new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true });
  return act(async () => void document.activeElement?.dispatchEvent(event));
};

it('is opened, searched, closed and answered with the keyboard, and keeps the focus', async () => {
  const onChoose = jest.fn();
  const leave = jest.fn();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(
      <div onKeyDown={leave}>
        <PopUpMenu aria-label="Distance" items={items} chosenId="10 miles" onChoose={onChoose}>
          <Text>10 miles</Text>
        </PopUpMenu>
      </div>,
    ),
  );
  face().focus();
  await press('ArrowDown');
  expect(reached()).toBe('10 miles');
  expect(document.querySelector('[aria-selected=true]')?.textContent).toBe('10 miles');

  await press('2');
  expect(reached()).toBe('25 miles');
  await press('Escape');
  expect(document.querySelector('[role=listbox]')).toBeNull();
  expect(onChoose).not.toHaveBeenCalled();
  // A dialog around the menu must not close with it.
  expect(leave).not.toHaveBeenCalled();

  await press('Enter');
  await press('ArrowUp');
  await press('Enter');
  expect(onChoose.mock.calls).toEqual([['5 miles']]);
  expect(document.activeElement).toBe(face());
});

/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

import { PopUpMenu } from './index';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

// jsdom doesn't implement layout.
HTMLElement.prototype.scrollIntoView = jest.fn();

const items = ['5 miles', '10 miles', '25 miles'].map((title) => ({ id: title, title }));

const trigger = () => document.querySelector<HTMLElement>('[role=combobox]')!;
const highlighted = () =>
  document.getElementById(trigger().getAttribute('aria-activedescendant') ?? '')?.textContent;
const press = (key: string) => {
  const event = new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true });
  return act(async () => void document.activeElement?.dispatchEvent(event));
};

it('supports keyboard open, type-ahead, close and select, and keeps focus on the trigger', async () => {
  const onChoose = jest.fn();
  const leave = jest.fn();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(
      <div onKeyDown={leave}>
        <PopUpMenu aria-label="Distance" items={items} selectedId="10 miles" onChoose={onChoose}>
          <Text>10 miles</Text>
        </PopUpMenu>
      </div>,
    ),
  );
  trigger().focus();
  await press('ArrowDown');
  expect(highlighted()).toBe('10 miles');
  expect(document.querySelector('[aria-selected=true]')?.textContent).toBe('10 miles');

  await press('2');
  expect(highlighted()).toBe('25 miles');
  await press('Escape');
  expect(document.querySelector('[role=listbox]')).toBeNull();
  expect(onChoose).not.toHaveBeenCalled();
  // Closing the menu must not close an enclosing dialog.
  expect(leave).not.toHaveBeenCalled();

  // No item begins with an "x".
  await press('x');
  expect(document.querySelector('[role=listbox]')).toBeNull();

  // A press on the trigger must not close the menu and open it again.
  await press('Enter');
  await act(async () => void trigger().dispatchEvent(new Event('pointerdown', { bubbles: true })));
  await act(async () => trigger().click());
  expect(document.querySelector('[role=listbox]')).toBeNull();

  await press('Enter');
  await press('ArrowUp');
  await press('Enter');
  expect(onChoose.mock.calls).toEqual([['5 miles']]);
  expect(document.activeElement).toBe(trigger());
});

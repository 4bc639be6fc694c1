import { nextPosition } from './menuKeys';
import { placeMenu } from './placeMenu';

const items = ['Ana', 'Ben', 'Bea', 'Carl'].map((title) => ({ id: title, title }));

it.each([
  ['ArrowDown', '', 3, 3],
  ['ArrowUp', '', 0, 0],
  ['End', '', 0, 3],
  ['b', 'b', 0, 1],
  ['b', 'bb', 1, 2],
  ['b', 'b', 2, 1],
  ['e', 'be', 1, 1],
  ['a', 'bea', 1, 2],
  ['x', 'x', 1, 1],
  ['b', 'b', -1, 1],
  ['e', 'be', -1, 1],
  ['x', 'ax', -1, -1],
  ['F5', '', 0, undefined],
])('%s after typing "%s" moves from %i to %s', (key, typed, position, expected) => {
  expect(nextPosition(key, typed, items, position)).toBe(expected);
});

it.each([
  ['below its trigger', { top: 100, left: 20 }, 200, { top: 148, left: 20, maxHeight: 644 }],
  ['above it near the bottom edge', { top: 700, left: 20 }, 200, { top: 496, left: 20, maxHeight: 688 }],
  ['inside the right viewport edge', { top: 100, left: 300 }, 200, { top: 148, left: 182, maxHeight: 644 }],
  [
    'on the side with more space when too tall',
    { top: 300, left: 20 },
    900,
    { top: 348, left: 20, maxHeight: 444 },
  ],
])('places the menu %s', (_, corner, height, expected) => {
  const trigger = { ...corner, width: 200, height: 44 };
  expect(placeMenu(trigger, { width: 200, height }, { width: 390, height: 800 })).toEqual(expected);
});

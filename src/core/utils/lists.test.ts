import { sortObjectArrayByKey, uniqueBy } from './lists';

const records = [
  { id: 1, name: 'Élan', total: 5 },
  { id: 2, name: 'eland', total: 10 },
  { id: 3, name: 'Zebra', total: 5 },
];
const order = (key: 'name' | 'total', direction?: string) =>
  sortObjectArrayByKey(records, key, direction).map(({ id }) => id);

it('sorts a copy, with ascending the exact reverse of descending', () => {
  expect(order('total')).toEqual([2, 1, 3]);
  expect(order('total', 'asc')).toEqual([3, 1, 2]);
  expect(order('name', 'asc')).toEqual([1, 2, 3]);
  expect(records.map(({ id }) => id)).toEqual([1, 2, 3]);
});

it('returns unsortable input unchanged', () => {
  expect(sortObjectArrayByKey(records)).toBe(records);
  expect(sortObjectArrayByKey(undefined as never, 'id' as never)).toBeUndefined();
});

it('keeps the first record of each key, in order', () => {
  expect(uniqueBy(records, ({ total }) => total).map(({ id }) => id)).toEqual([1, 2]);
});

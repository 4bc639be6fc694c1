import { createSandbox } from './app.ts';
import { addressesAround, findPlace, homeTown } from './places.ts';

it.each([
  ['70051', { zip: '70051' }],
  [' st. paul,mn', { city: 'St. Paul', state: 'MN' }],
  ['41.88, -93.1', { city: homeTown.city, latitude: 41.88, longitude: -93.1 }],
])('finds %s', (text, place) => expect(findPlace(text)).toMatchObject(place));

it.each(['', '7005', 'Springfield', '95, 10'])('finds nothing for "%s"', (text) => {
  expect(findPlace(text)).toBeUndefined();
});

it('gives overlapping searches the same addresses', () => {
  const [nearest, ...others] = addressesAround(homeTown, 'pharmacy', 60);
  const { key, street } = others[10];
  expect(others).toHaveLength(59);
  expect(nearest.distance).toBeLessThan(1);
  expect(addressesAround(others[10], 'pharmacy', 5)[0]).toMatchObject({ key, street, distance: 0 });
});

it.each([
  ['light/13/1977/3044', 200, 'image/png'],
  ['dark/17/31639/48711', 200, 'image/png'],
  ['light/2/4/0', 404, 'application/json'],
])('serves the tile %s with status %d', async (tile, status, type) => {
  const response = await createSandbox().fetch(new Request(`http://localhost/tiles/${tile}.png`));
  expect([response.status, response.headers.get('Content-Type')]).toEqual([status, type]);
});

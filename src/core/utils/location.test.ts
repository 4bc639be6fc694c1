import {
  distanceBetweenCoordinates,
  formatCityStateZip,
  formatPharmacySearchPhraseForDisplay,
  formatTextAddress,
  generateLocationParam,
} from './location';

it.each([
  ['60601', { zipCode: '60601' }],
  ['6060', undefined],
  ['Chicago, IL ', { cityState: 'Chicago,IL' }],
  ['Chicago, IL, USA', { cityState: 'Chicago,IL' }],
  ['Chicago', undefined],
  [
    { latitude: 41.5, longitude: -87.25, radius: 5 },
    { latitude: 41.5, longitude: -87.25 },
  ],
  [{ latitude: 0, longitude: 5 }, undefined],
  [null, undefined],
])('builds the query parameters for %j', (location, parameters) => {
  expect(generateLocationParam(location)).toEqual(parameters);
});

it.each([
  [['Chicago', 'IL', ' 60601-1234'], 'Chicago, IL 60601'],
  [['', 'IL', '60601'], 'IL 60601'],
  [['Chicago', undefined, undefined], 'Chicago'],
  [['Chicago', undefined, 60601], 'Chicago'],
])('formats the location %j', ([city, state, zip], text) => {
  expect(formatCityStateZip(city, state, zip, { truncateZip: true })).toBe(text);
});

it('formats an address only when it has a street', () => {
  expect(formatTextAddress('1 Main St', 'Chicago', 'IL', '606011234', 'Suite 2')).toBe(
    '1 Main St Suite 2, Chicago, IL 60601',
  );
  expect(formatTextAddress('', 'Chicago', 'IL', '60601')).toBe('');
});

it('capitalizes a searched city and state', () => {
  expect(formatPharmacySearchPhraseForDisplay('chicago,il')).toBe('Chicago, IL');
  expect(formatPharmacySearchPhraseForDisplay('WINSTON-SALEM, nc')).toBe('Winston-Salem, NC');
  expect(formatPharmacySearchPhraseForDisplay('60601')).toBe('60601');
});

it('returns the distance in miles, or undefined for an unknown location', () => {
  const chicago = { latitude: 41.8781, longitude: -87.6298 };
  const newYork = { latitude: 40.7128, longitude: -74.006 };
  expect(distanceBetweenCoordinates(chicago, newYork)).toBeCloseTo(711.3, 0);
  expect(distanceBetweenCoordinates(chicago, { latitude: 0, longitude: 5 })).toBeUndefined();
});

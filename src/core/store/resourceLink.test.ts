import { hasResources } from './resourceLink';

const resources = [
  { feature: 'claims', link: '/claims' },
  { feature: 'coverage', link: '/coverage' },
  { feature: 'spending', link: '' },
];

it.each([
  ['claims', true],
  [['claims', 'coverage'], true],
  [['claims', 'preferences'], false],
  [[], false],
  ['', false],
  ['Claims', false],
  ['spending', false],
])('holds %j: %s', (names, expected) => {
  expect(hasResources(resources, names)).toBe(expected);
});

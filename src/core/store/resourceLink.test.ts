import { hasResources } from './resourceLink';

const resources = ['claims', 'coverage'].map((feature) => ({ feature, link: `/${feature}` }));

it.each([
  ['claims', true],
  [['claims', 'coverage'], true],
  [['claims', 'preferences'], false],
  [[], false],
  ['', false],
  ['Claims', false],
])('holds %j: %s', (names, expected) => {
  expect(hasResources(resources, names)).toBe(expected);
});

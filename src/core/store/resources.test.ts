import { assembleFeatureLinks, hasResources } from './resources';

it('lists a document’s links in order, excluding self', () => {
  const links = {
    self: { href: '/home/1' },
    prime: { href: '/sso', name: 'x-sso-target=PRIME' },
    spending: null as never,
    claims: { href: '/claims', name: '' },
  };
  expect(assembleFeatureLinks(links)).toEqual([
    { feature: 'prime', link: '/sso', name: 'x-sso-target=PRIME' },
    { feature: 'claims', link: '/claims' },
  ]);
});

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

import { currentYear } from '@core/utils/dates';

import { getProviderData } from './currentProviders';
import { normalizeView } from './members';
import { getUIProvidersSearchResults } from './searchResults';

describe('the current providers', () => {
  const pcps = [
    { firstName: 'Pending', effectiveDate: '2999-02-01' },
    { firstName: 'Former', effectiveDate: '2001-01-01' },
    { firstName: 'Undated' },
    {
      firstName: 'Ann',
      lastName: 'Lee',
      demographics: { office: { providerTitleCode: 'MD' } },
      effectiveDate: '2020-01-01',
    },
  ];
  const groups = [
    { groupName: 'Elm', siteNumber: '12', effectiveDate: '2019-01-01' },
    { groupName: 'Next', effectiveDate: '2999-02-01' },
  ];

  it.each([
    [false, ['Pending', 'Next', 'Ann Lee, MD', 'Elm #12']],
    [true, ['Next', 'Pending', 'Elm #12', 'Ann Lee, MD']],
  ])('lists pending ones first and drops former ones (medical group mode: %s)', (isMedicalGroup, names) => {
    const { providerData, ...counts } = getProviderData(pcps, groups, isMedicalGroup);
    expect(providerData.map(({ name }) => name)).toEqual(names);
    expect(counts).toEqual({ pcpProviderCount: 2, mgProviderCount: 2 });
  });
});

it.each([
  ['9999-12-31', `${currentYear + 1}-12-31`],
  [`${currentYear}-12-31`, `${currentYear}-12-31`],
  [undefined, undefined],
])('a change allowed until %s takes effect by %s', (latestDate, expected) => {
  const member = { mid: 1, effectiveDateChangeRule: { latestDate } };
  const [{ members }] = normalizeView({ providers: [{ members: [member] }] }).providers!;
  expect(members![0].effectiveDateChangeRule?.latestDate).toBe(expected);
});

describe('a search result', () => {
  const result = {
    providerId: 7,
    providerName: 'Elm',
    distance: 1234.56,
    badges: [{ type_code: 'SLPCP' }],
    identifiers: [{ type_code: 'SID', value: '12' }],
  };

  it.each([
    ['pcp', { providerName: 'Elm', providerAffiliation: '', isVirtualProvider: true }],
    ['mg', { providerName: 'Elm #12', providerAffiliation: '', isVirtualProvider: false }],
    ['mg_pcp', { providerName: 'Elm', providerAffiliation: 'Medical Group #12', isVirtualProvider: true }],
  ] as const)('is named for a search of type %s', (type, expected) => {
    expect(getUIProvidersSearchResults([result], type)).toMatchObject([
      { ...expected, providerId: '7', distance: '1,234.6' },
    ]);
  });

  it.each([
    [true, true],
    ['Y', true],
    ['N', false],
    [undefined, false],
  ] as const)('accepts new patients for %s: %s', (accepting_new_patients, expected) => {
    const [location] = getUIProvidersSearchResults([{ ...result, accepting_new_patients }], 'pcp');
    expect(location.acceptingNewPatients).toBe(expected);
  });

  it('survives nulls, wrong types and repeats', () => {
    const odd = {
      providerId: 'x',
      providerName: {},
      latitude: 'north',
      badges: [null],
      identifiers: 3,
      affiliations: null,
    };
    expect(getUIProvidersSearchResults([null, {}, odd, odd] as never, 'pcp')).toMatchObject([
      { providerName: '', coordinates: undefined, distance: '', npi: '', affiliations: { hospital: [] } },
    ]);
  });
});

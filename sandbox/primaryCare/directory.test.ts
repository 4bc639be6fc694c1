import type { ProviderSearchRequest } from '@features/findcare/pcp/apiTypes';
import { SPECIALTY_OPTIONS_QZ } from '@features/findcare/pcp/options';
import { providerSearchTexts } from '@resources/translations/screens/providerSearch';

import { homeTown } from '../places.ts';

import { searchDirectory } from './directory.ts';

it.each(['en', 'es'] as const)('names the specialties as the search form does (%s)', (locale) => {
  const { specialty } = providerSearchTexts.providerSearchOptions;
  for (const { key, value } of SPECIALTY_OPTIONS_QZ) {
    const request = { isPcp: 'Y', fulltext: '*', radius: '10', searchSpecialtyId: value, locale };
    const [doctor] = searchDirectory(homeTown, request as ProviderSearchRequest);
    expect(doctor.primary_specialty).toBe(specialty[key][locale]);
  }
});

import type { ProviderSearchRequest } from '@features/findcare/pcp/apiTypes';

import { homeTown } from '../places.ts';

import { searchDirectory } from './directory.ts';

it.each([
  ['en', 'Pediatrics'],
  ['es', 'Pediatría'],
])('names the specialties in the language of the search (%s)', (locale, specialty) => {
  const request = { isPcp: 'Y', fulltext: '*', radius: '10', searchSpecialtyId: '403', locale };
  const [doctor] = searchDirectory(homeTown, request as ProviderSearchRequest);
  expect(doctor.primary_specialty).toBe(specialty);
});

import { logOutSuccess } from '@core/store/userSlice';
import { startSession } from '@testing/pipelineFixture';

import { constructHeaders, formattedAppAuthUrl, getContractHeaderValue } from './headers';

it.each([
  ['', 'new'],
  [undefined, 'new'],
  ['https://api.example/spending-accounts', 'v3'],
  ['/eob/4', 'v3'],
  ['/api/baseResources/oskel', 'v3'],
  ['/claims?view=coverage', 'v3'],
  ['/tiered-spending-summary', 'new'],
  ['/spending/coverage', 'new'],
  ['/coverage', 'v2'],
  ['/documentSearch', 'v2'],
  ['/Claims', 'new'],
])('maps %s to contract %s', (link, contract) => {
  expect(getContractHeaderValue(link)).toBe(contract);
});

it('prepends the base URL only to paths that start with a slash', () => {
  expect(formattedAppAuthUrl('/api/home')).toBe('http://localhost:8787/api/home');
  expect(formattedAppAuthUrl('https://other.example/home')).toBe('https://other.example/home');
});

it('builds minimal download headers, with a body only when the method has one', () => {
  const { store } = startSession();
  const common = { Contract: 'v3', clientId: 'oskel-local', appName: 'Quillon' };
  const tokens = { authorization: 'Bearer first', id_token: 'id-first' };

  expect(constructHeaders('/eob', 'GET', {})).toEqual({
    headers: { ...common, ...tokens },
    postBody: undefined,
  });
  expect(constructHeaders('/eob', 'POST', { docId: 4 })).toEqual({
    headers: { ...common, ...tokens, 'Content-Type': 'application/json' },
    postBody: '{"docId":4}',
  });
  expect(constructHeaders('https://elsewhere.example/eob').headers).toEqual(common);
  store.dispatch(logOutSuccess());
  expect(constructHeaders('/eob').headers).toEqual(common);
});

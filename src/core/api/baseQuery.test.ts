import { configureStore } from '@reduxjs/toolkit';

import { handleRequestsWith } from '@testing/network';
import { startSession } from '@testing/pipelineFixture';

import { baseResourcesApi } from './baseResourcesApi';

const load = async (respond: () => Response | Promise<Response>) => {
  startSession();
  handleRequestsWith(respond);
  const store = configureStore({
    reducer: { [baseResourcesApi.reducerPath]: baseResourcesApi.reducer },
    middleware: (defaults) => defaults().concat(baseResourcesApi.middleware),
    enhancers: (defaults) => defaults({ autoBatch: false }),
  });
  return store.dispatch(baseResourcesApi.endpoints.getBaseResources.initiate({ isSandbox: false }));
};

it('reads the links of the base resources', async () => {
  const { data } = await load(() =>
    Response.json({ _links: { home: { href: '/home' }, self: { href: '/' } } }),
  );
  expect(data).toEqual([{ feature: 'home', link: '/home' }]);
});

it.each([
  [
    'a response with an error body',
    () => Response.json({ error: { type: 'UPDATE_REQUIRED' } }, { status: 403 }),
    { status: 403, data: { error: { type: 'UPDATE_REQUIRED' } } },
  ],
  [
    'a page in place of an error',
    () => new Response('<html>', { status: 502 }),
    { status: 502, data: '<html>' },
  ],
  ['a page in place of data', () => new Response('<html>'), { status: 'PARSING_ERROR', originalStatus: 200 }],
  ['no server', () => Promise.reject(new TypeError('offline')), { status: 'FETCH_ERROR' }],
  ['a document without links', () => Response.json({}), { message: expect.any(String) }],
  ['an empty response', () => new Response(null, { status: 204 }), { message: expect.any(String) }],
])('returns an error for %s', async (_, respond, error) => {
  const outcome = await load(respond);
  expect(outcome).toMatchObject({ isError: true, error });
  expect(outcome.data).toBeUndefined();
});

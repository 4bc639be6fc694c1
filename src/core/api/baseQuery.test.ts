import { configureStore } from '@reduxjs/toolkit';

import { baseResourcesApi } from './baseResourcesApi';
import { startSession } from '@testing/pipelineFixture';
import { answerRequestsWith } from '@testing/network';

const load = async (answer: () => Response | Promise<Response>) => {
  startSession();
  answerRequestsWith(answer);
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
    'an answer with an error in it',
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
  ['an empty answer', () => new Response(null, { status: 204 }), { message: expect.any(String) }],
])('tells of %s as an error', async (_, answer, error) => {
  const outcome = await load(answer);
  expect(outcome).toMatchObject({ isError: true, error });
  expect(outcome.data).toBeUndefined();
});

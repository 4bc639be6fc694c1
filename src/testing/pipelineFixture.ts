import { combineReducers, configureStore } from '@reduxjs/toolkit';

import type { EndpointRequest } from '@core/api/baseQuery';
import { commonApi } from '@core/api/commonApi';
import { getAPIResponseData } from '@core/api/httpClient';
import { generationsMiddleware } from '@core/session/generations';
import { appSlice } from '@core/store/appSlice';
import { baseSlice, fetchBaseResourcesSuccess } from '@core/store/baseSlice';
import { feedbackSlice } from '@core/store/feedbackSlice';
import type { AuthTokens } from '@core/store/member';
import type { ResourceLink } from '@core/store/resources';
import { setStoreRef } from '@core/store/storeRef';
import { loginSuccess, userSlice } from '@core/store/userSlice';

import { handleRequestsWith } from './network';

const api = commonApi('testApi').injectEndpoints({
  endpoints: (build) => ({ send: build.mutation<unknown, EndpointRequest>({ query: (request) => request }) }),
});

const noLinks: ResourceLink[] = [];
const pharmacy = (state = { resources: noLinks, medicationResources: noLinks, hasPrime: false }) => state;

export const tokenUrl = 'http://localhost:8787/oauth/token';

/** A store with only the core slices and a signed-in member, for tests of the request pipeline. */
export const startSession = () => {
  const store = configureStore({
    reducer: combineReducers({
      app: appSlice.reducer,
      base: baseSlice.reducer,
      feedback: feedbackSlice.reducer,
      pharmacy,
      user: userSlice.reducer,
      [api.reducerPath]: api.reducer,
    }),
    middleware: (defaults) => defaults().prepend(generationsMiddleware).concat(api.middleware),
    // Batches wait for a frame, and a test may end before it.
    enhancers: (defaults) => defaults({ autoBatch: false }),
  });
  setStoreRef(store);
  const signIn = (name: string) => {
    const tokens = {
      accessToken: name,
      idToken: `id-${name}`,
      refreshToken: `refresh-${name}`,
      tokenType: 'Bearer',
    } as AuthTokens;
    store.dispatch(loginSuccess({ tokens, username: name }));
  };
  store.dispatch(
    fetchBaseResourcesSuccess({ resources: [{ feature: 'nembra-access-token', link: tokenUrl }] }),
  );
  signIn('first');

  /** Both ways to send a request. Each resolves with the data, or else the status or error message. */
  const ways = {
    'an API cache': async (request: EndpointRequest): Promise<unknown> => {
      const { data, error } = await store.dispatch(api.endpoints.send.initiate(request));
      return data ?? (error && 'status' in error ? error.status : error?.message);
    },
    'the shared client': async ({ body, ...request }: EndpointRequest): Promise<unknown> => {
      try {
        return await getAPIResponseData({ ...request, data: body });
      } catch (error) {
        const { response, message } = error as { response?: Response; message: string };
        return response?.status ?? message;
      }
    },
  };
  return { store, signIn, ways };
};

export type Way = keyof ReturnType<typeof startSession>['ways'];

/** A member API that accepts one access token and issues it on refresh. */
export const startServer = () => {
  const server = {
    accepted: 'second',
    /** Replaces the JSON body of accepted requests. */
    body: undefined as string | undefined,
    requests: [] as Request[],
    refreshes: [] as string[],
    refresh: async (): Promise<Response> =>
      Response.json({ access_token: 'second', id_token: 'id-second', token_type: 'Bearer', expires_in: 300 }),
    /** One-time responses, by path. */
    once: new Map<string, Promise<Response>>(),
  };
  handleRequestsWith(async (request) => {
    if (request.url.startsWith(tokenUrl)) {
      const tokens = request.headers.get('Authorization') ?? request.headers.get('id_token') ?? 'no tokens';
      server.refreshes.push(`${request.url}, ${tokens}: ${await request.text()}`);
      return server.refresh();
    }
    const { pathname } = new URL(request.url);
    const prepared = server.once.get(pathname);
    server.once.delete(pathname);
    server.requests.push(request);
    if (prepared) return prepared;
    const isAccepted = request.headers.get('Authorization') === `Bearer ${server.accepted}`;
    if (!isAccepted) return Response.json({}, { status: 401 });
    return server.body === undefined ? Response.json({ at: pathname }) : new Response(server.body);
  });
  return server;
};

/** A promise that the test resolves. */
export const held = <Value>() => {
  const { promise, resolve } = Promise.withResolvers<Value>();
  return { promise, release: resolve };
};

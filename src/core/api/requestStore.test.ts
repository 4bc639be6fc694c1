import { act, renderHook, waitFor } from '@testing-library/react-native';

import { trackErrorEvent } from '@core/analytics/analytics';
import type { PlanRecord } from '@core/store/member';
import { updateSelectedPlan } from '@core/store/userSlice';
import { held, startServer, startSession } from '@testing/pipelineFixture';

import {
  createGlobalApiStore,
  initialApiState,
  resetAllStores,
  useLocalApiStore,
  type ApiStoreState,
} from './requestStore';

jest.mock('@core/analytics/analytics', () => ({ trackErrorEvent: jest.fn() }));

let server: ReturnType<typeof startServer>;
let session: ReturnType<typeof startSession>;

beforeEach(() => {
  jest.mocked(trackErrorEvent).mockClear();
  session = startSession();
  server = startServer();
  server.accepted = 'first';
});

const switchPlan = () => session.store.dispatch(updateSelectedPlan({} as PlanRecord));

describe('a shared store', () => {
  const make = () => {
    const store = createGlobalApiStore();
    return { store, call: (url: string) => store.getState().callApi({ url }) };
  };

  it('sends a repeated request once', async () => {
    const { store, call } = make();
    const outcomes = [call('/cards'), call('/cards')];
    expect(store.getState()).toMatchObject({ loading: true, data: null });
    for (const outcome of await Promise.all(outcomes)) expect(outcome.data).toEqual({ at: '/cards' });
    expect(store.getState()).toMatchObject({ data: { at: '/cards' }, loading: false, error: null });
    expect(server.requests).toHaveLength(1);
  });

  it('shows the latest request, and gives each caller the outcome of their own', async () => {
    const { store, call } = make();
    const slow = held<Response>();
    server.once.set('/child', slow.promise);
    const child = call('/child');
    const parent = await call('/parent');
    slow.release(Response.json({ at: '/child' }, { status: 500 }));
    expect(await child).toMatchObject({ data: null, error: { data: { at: '/child' } } });
    expect(parent.data).toEqual({ at: '/parent' });
    expect(store.getState()).toMatchObject({ data: { at: '/parent' }, loading: false, error: null });
  });

  it('stores and reports the error', async () => {
    const { store, call } = make();
    server.once.set('/gone', Promise.resolve(Response.json({ reason: 'moved' }, { status: 404 })));
    await call('/gone');
    expect(store.getState()).toMatchObject({
      data: null,
      loading: false,
      error: { code: 'ERR_BAD_REQUEST', message: expect.stringContaining('404'), data: { reason: 'moved' } },
    });
    expect(trackErrorEvent).toHaveBeenCalledTimes(1);
  });

  it('treats an HTML page with a success status as an error', async () => {
    const { store, call } = make();
    server.once.set('/cards', Promise.resolve(new Response('\n<!doctype html><p>We’ll be back soon')));
    await call('/cards');
    expect(store.getState()).toMatchObject({
      data: null,
      error: { message: 'The response is an HTML page.' },
    });
  });

  it('sends nothing without a URL', async () => {
    const { store, call } = make();
    await call('');
    expect(store.getState().error).toEqual({ message: 'Url is null.' });
    expect(server.requests).toHaveLength(0);
    expect(trackErrorEvent).not.toHaveBeenCalled();
  });

  it.each([
    ['a late response', () => Response.json({ of: 'the plan of before' })],
    ['a late failure', () => Response.json({}, { status: 500 })],
  ])('drops %s after a reset, even during a new request', async (_, respond) => {
    const { store, call } = make();
    const [late, next] = [held<Response>(), held<Response>()];
    server.once.set('/late', late.promise);
    const abandoned = call('/late');
    resetAllStores();
    expect(store.getState()).toMatchObject(initialApiState);

    server.once.set('/next', next.promise);
    const wanted = call('/next');
    late.release(respond());
    await abandoned;
    expect(store.getState()).toMatchObject({ data: null, error: null, loading: true });
    next.release(Response.json({ of: 'the present plan' }));
    await wanted;
    expect(store.getState()).toMatchObject({ data: { of: 'the present plan' }, loading: false });
  });

  it('resets when the plan changes during a request', async () => {
    const { store, call } = make();
    const outcome = call('/cards');
    switchPlan();
    await outcome;
    expect(store.getState()).toMatchObject(initialApiState);
  });
});

describe('a local store', () => {
  const render = async (transform?: Parameters<typeof useLocalApiStore>[0]) => {
    const { result } = await renderHook(() => useLocalApiStore(transform));
    const call = (url: string) => act(async () => void result.current.callApi({ url }));
    return { result: result as { current: Omit<ApiStoreState, 'callApi'> }, call };
  };
  const loaded = (result: { current: { loading: boolean } }) =>
    waitFor(() => expect(result.current.loading).toBe(false));

  it('stores the result of transforming the full response', async () => {
    const { result, call } = await render(({ status, data }) => ({ status, data }));
    await call('/pass');
    await loaded(result);
    expect(result.current).toMatchObject({ data: { status: 200, data: { at: '/pass' } }, loading: false });
  });

  it('stores a transform error and accepts the next call', async () => {
    const { result, call } = await render(({ data }) => (data as { passes: string[] }).passes[0]);
    await call('/pass');
    await loaded(result);
    expect(result.current).toMatchObject({ data: null, error: { message: expect.any(String) } });
    server.once.set('/pass', Promise.resolve(Response.json({ passes: ['one'] })));
    await call('/pass');
    await loaded(result);
    expect(result.current).toMatchObject({ data: 'one', error: null });
  });
});

import { waitFor } from '@testing-library/react-native';

import { baseSlice, saveAppLanguage } from '@core/store/baseSlice';
import type { PlanRecord } from '@core/store/member';
import { logOutSuccess, updateSelectedPlan } from '@core/store/userSlice';
import { held, startServer, startSession, tokenUrl, type Way } from '@testing/pipelineFixture';

let server: ReturnType<typeof startServer>;
let session: ReturnType<typeof startSession>;
const user = () => session.store.getState().user;
const refused = () => Response.json({}, { status: 401 });
const refreshesSent = (count: number) => waitFor(() => expect(server.refreshes).toHaveLength(count));

beforeEach(() => {
  session = startSession();
  server = startServer();
});

describe.each<Way>(['an API cache', 'the shared client'])('a request through %s', (way) => {
  const run = (url: string, request = {}) => session.ways[way]({ url, ...request });

  it('sends the standard headers and the tokens', async () => {
    server.accepted = 'first';
    session.store.dispatch(saveAppLanguage({ lng: 'es' }));
    const outcome = await run('/api/claims?page=2', { method: 'POST', params: { size: 5 }, body: { a: 1 } });

    expect(outcome).toEqual({ at: '/api/claims' });
    const [request] = server.requests;
    expect(request.url).toBe('http://localhost:8787/api/claims?page=2&size=5');
    expect(Object.fromEntries(request.headers)).toMatchObject({
      authorization: 'Bearer first',
      id_token: 'id-first',
      appname: 'Quillon',
      clientid: 'oskel-local',
      'x-env': 'LOCAL',
      contract: 'v3',
      'accept-language': 'es',
      'cache-control': 'no-cache, no-store, must-revalidate',
      'content-type': 'application/json',
      'user-agent': expect.stringContaining('Quillon'),
      callrefreshtoken: 'true',
    });
    await expect(request.json()).resolves.toEqual({ a: 1 });
  });

  it('succeeds with plain text, but not with an HTML page', async () => {
    server.accepted = 'first';
    server.body = 'OK';
    await expect(run('/1', { method: 'POST' })).resolves.toBe('OK');
    server.body = '<html>';
    const expected = way === 'an API cache' ? 'PARSING_ERROR' : 200;
    await expect(run('/1', { method: 'POST' })).resolves.toBe(expected);
  });

  it('shares one token refresh between concurrent 401s', async () => {
    const paths = ['/1', '/2', '/3', '/4', '/5'];
    const outcomes = await Promise.all(paths.map((path) => run(path, { method: 'PUT', body: { path } })));

    expect(outcomes).toEqual(paths.map((at) => ({ at })));
    expect(server.refreshes).toEqual([
      `${tokenUrl}, no tokens: client_id=oskel-local&grant_type=refresh_token&refresh_token=refresh-first`,
    ]);
    expect(user().tokens).toMatchObject({ accessToken: 'second', refreshToken: 'refresh-first' });
    const repeats = await Promise.all(server.requests.slice(5).map((request) => request.json()));
    expect(repeats).toEqual(paths.map((path) => ({ path })));
  });

  it('resends the full upload on retry', async () => {
    const body = new FormData();
    body.append('files', new Blob(['photo']), 'a.png');
    const headers = { 'Content-Type': 'multipart/form-data' };
    await expect(run('/send', { method: 'POST', headers, body })).resolves.toEqual({ at: '/send' });

    const sent = await Promise.all(server.requests.map((request) => request.text()));
    expect(sent).toEqual(Array(2).fill(expect.stringMatching(/filename="a.png"[^]*photo/)));
  });

  it('retries with the current tokens when another request has already refreshed them', async () => {
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const outcome = run('/late');
    await run('/early');
    late.release(refused());

    await expect(outcome).resolves.toEqual({ at: '/late' });
    expect(server.refreshes).toHaveLength(1);
  });

  it.each([
    ['is refused', async () => refused()],
    ['fails on the server', async () => Response.json({}, { status: 500 })],
    ['is empty', async () => new Response()],
    ['brings no access token', async () => Response.json({ id_token: 'x' })],
    ['brings no JSON', async () => new Response('<html>')],
  ])('fails with the original 401 when the refresh %s', async (_, refresh) => {
    server.refresh = refresh;
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const lateOutcome = run('/late');
    const flagged: boolean[] = [];
    session.store.subscribe(() => {
      if (user().tokenRefreshFailed !== flagged.at(-1)) flagged.push(user().tokenRefreshFailed);
    });

    await expect(Promise.all([run('/1'), run('/2')])).resolves.toEqual([401, 401]);
    late.release(refused());
    await expect(lateOutcome).resolves.toBe(401);
    expect(server.refreshes).toHaveLength(1);
    expect(flagged.filter(Boolean)).toHaveLength(1);
    expect(user().tokens.accessToken).toBe('first');
  });

  it.each<[string, () => Promise<Response>]>([
    ['no response', () => Promise.reject(new TypeError('offline'))],
    ['a 429', async () => new Response('<html>', { status: 429 })],
    ['a 502', async () => new Response('<html>', { status: 502 })],
    ['a 503', async () => new Response('<html>', { status: 503 })],
    ['a 504', async () => new Response('<html>', { status: 504 })],
    ['a 521', async () => new Response('<html>', { status: 521 })],
  ])('ends no session when the refresh gets %s, and the next request refreshes again', async (_, fail) => {
    const { refresh } = server;
    const connection = held<void>();
    server.refresh = () => connection.promise.then(fail);
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const outcomes = [run('/1'), run('/2'), run('/3')];
    const lateOutcome = run('/late');
    await refreshesSent(1);
    await waitFor(() => expect(server.requests).toHaveLength(4));
    connection.release();
    await expect(Promise.all(outcomes)).resolves.toEqual([401, 401, 401]);
    expect(server.refreshes).toHaveLength(1);
    expect(server.requests).toHaveLength(4);
    expect(user()).toMatchObject({ tokenRefreshFailed: false, tokens: { refreshToken: 'refresh-first' } });

    server.refresh = refresh;
    late.release(refused());
    await expect(Promise.all([lateOutcome, run('/next')])).resolves.toEqual([
      { at: '/late' },
      { at: '/next' },
    ]);
    expect(server.refreshes).toHaveLength(2);
  });

  it('ends no session when the refresh times out', async () => {
    jest.useFakeTimers();
    server.refresh = () => new Promise(() => undefined);
    const outcome = run('/1');
    await jest.advanceTimersByTimeAsync(30_000);
    jest.useRealTimers();
    await expect(outcome).resolves.toBe(401);
    expect(user().tokenRefreshFailed).toBe(false);
  });

  it('is retried only once', async () => {
    server.accepted = 'third';
    await expect(run('/1')).resolves.toBe(401);
    expect(server.requests).toHaveLength(2);
    expect(server.refreshes).toHaveLength(1);
    expect(user().tokenRefreshFailed).toBe(false);
  });

  it('skips the refresh when it opts out or there is no token endpoint', async () => {
    await expect(run('/1', { headers: { callRefreshToken: 'false' } })).resolves.toBe(401);
    session.store.dispatch(baseSlice.actions.fetchBaseResourcesSuccess({ resources: [] }));
    await expect(run('/1')).resolves.toBe(401);
    expect(server.refreshes).toHaveLength(0);
    expect(user().tokenRefreshFailed).toBe(false);
  });

  it('discards a refresh that finishes after sign-out, even if another member signs in', async () => {
    const slow = held<Response>();
    server.refresh = () => slow.promise;
    const outcome = run('/1');
    await refreshesSent(1);
    session.store.dispatch(logOutSuccess());
    session.signIn('next');
    server.accepted = 'next-renewed';
    server.refresh = async () => Response.json({ access_token: 'next-renewed', token_type: 'Bearer' });
    const next = run('/next');
    await refreshesSent(2);
    slow.release(Response.json({ access_token: 'of-the-first', token_type: 'Bearer' }));

    await expect(outcome).resolves.toBe(401);
    await expect(next).resolves.toEqual({ at: '/next' });
    expect(user().tokens).toMatchObject({ accessToken: 'next-renewed', idToken: 'id-next' });
    expect(server.requests.filter(({ url }) => url.endsWith('/1'))).toHaveLength(1);
  });

  it('is not retried for the next member when its 401 arrives after sign-out', async () => {
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const outcome = run('/late');
    session.store.dispatch(logOutSuccess());
    session.signIn('second');
    late.release(refused());

    await expect(outcome).resolves.toBe(401);
    expect(server.requests).toHaveLength(1);
    expect(server.refreshes).toHaveLength(0);
  });

  it('survives a plan switch during the refresh', async () => {
    const slow = held<Response>();
    server.refresh = () => slow.promise;
    const outcome = run('/1');
    await refreshesSent(1);
    session.store.dispatch(updateSelectedPlan({} as PlanRecord));
    slow.release(Response.json({ access_token: 'second' }));

    await expect(outcome).resolves.toEqual({ at: '/1' });
    expect(user().tokens.accessToken).toBe('second');
  });

  it('sends no tokens to untrusted hosts and does not refresh on their 401s', async () => {
    await expect(run('https://elsewhere.example/claims')).resolves.toBe(401);
    const [{ headers }] = server.requests;
    expect([headers.get('Authorization'), headers.get('id_token')]).toEqual([null, null]);
    expect(server.refreshes).toHaveLength(0);
  });

  it('is not sent without a URL', async () => {
    await expect(run('')).resolves.toEqual(expect.anything());
    expect(server.requests).toHaveLength(0);
  });

  it.each([
    ['its own time limit', { timeout: 20 }, 20],
    ['a minute', {}, 60_000],
  ])('times out after %s', async (_, request, limit) => {
    jest.useFakeTimers();
    server.once.set('/slow', new Promise(() => undefined));
    const outcome = run('/slow', request);
    await jest.advanceTimersByTimeAsync(limit);
    jest.useRealTimers();
    const expected = way === 'an API cache' ? 'TIMEOUT_ERROR' : expect.stringContaining('timeout');
    await expect(outcome).resolves.toEqual(expected);
  });
});

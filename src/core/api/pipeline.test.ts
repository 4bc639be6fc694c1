import { baseSlice, saveAppLanguage } from '@core/store/baseSlice';
import type { PlanRecord } from '@core/store/member';
import { logOutSuccess, updateSelectedPlan } from '@core/store/userSlice';

import { held, startServer, startSession, tokenUrl, type Way } from '@testing/pipelineFixture';

let server: ReturnType<typeof startServer>;
let session: ReturnType<typeof startSession>;
const user = () => session.store.getState().user;
const refused = () => Response.json({}, { status: 401 });
const pause = () => new Promise((resolve) => setTimeout(resolve, 10));

beforeEach(() => {
  session = startSession();
  server = startServer();
});

describe.each<Way>(['an API cache', 'the shared client'])('a request of %s', (way) => {
  const ask = (url: string, request = {}) => session.ways[way]({ url, ...request });

  it('carries the header set and the tokens', async () => {
    server.accepted = 'first';
    session.store.dispatch(saveAppLanguage({ lng: 'es' }));
    const outcome = await ask('/api/claims?page=2', { method: 'POST', params: { size: 5 }, body: { a: 1 } });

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

  it('shares one refresh with all others that are refused meanwhile', async () => {
    const paths = ['/1', '/2', '/3', '/4', '/5'];
    const outcomes = await Promise.all(paths.map((path) => ask(path, { method: 'PUT', body: { path } })));

    expect(outcomes).toEqual(paths.map((at) => ({ at })));
    expect(server.refreshes).toEqual([
      `${tokenUrl}, no tokens: client_id=oskel-local&grant_type=refresh_token&refresh_token=refresh-first`,
    ]);
    expect(user().tokens).toMatchObject({ accessToken: 'second', refreshToken: 'refresh-first' });
    const repeats = await Promise.all(server.requests.slice(5).map((request) => request.json()));
    expect(repeats).toEqual(paths.map((path) => ({ path })));
  });

  it('sends files again whole', async () => {
    const body = new FormData();
    body.append('files', new Blob(['photo']), 'a.png');
    const headers = { 'Content-Type': 'multipart/form-data' };
    await expect(ask('/send', { method: 'POST', headers, body })).resolves.toEqual({ at: '/send' });

    const sent = await Promise.all(server.requests.map((request) => request.text()));
    expect(sent).toEqual(Array(2).fill(expect.stringMatching(/filename="a.png"[^]*photo/)));
  });

  it('uses the present tokens when it is refused after the refresh of another', async () => {
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const outcome = ask('/late');
    await ask('/early');
    late.release(refused());

    await expect(outcome).resolves.toEqual({ at: '/late' });
    expect(server.refreshes).toHaveLength(1);
  });

  it.each([
    ['is refused', async () => refused()],
    ['brings no access token', async () => Response.json({ id_token: 'x' })],
    ['brings no JSON', async () => new Response('<html>')],
    ['never arrives', () => Promise.reject(new TypeError('offline'))],
  ])('fails with its own refusal when the refresh %s', async (_, refresh) => {
    server.refresh = refresh;
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const lateOutcome = ask('/late');
    const flagged: boolean[] = [];
    session.store.subscribe(() => {
      if (user().tokenRefreshFailed !== flagged.at(-1)) flagged.push(user().tokenRefreshFailed);
    });

    await expect(Promise.all([ask('/1'), ask('/2')])).resolves.toEqual([401, 401]);
    late.release(refused());
    await expect(lateOutcome).resolves.toBe(401);
    expect(server.refreshes).toHaveLength(1);
    expect(flagged.filter(Boolean)).toHaveLength(1);
    expect(user().tokens.accessToken).toBe('first');
  });

  it('is repeated only once', async () => {
    server.accepted = 'third';
    await expect(ask('/1')).resolves.toBe(401);
    expect(server.requests).toHaveLength(2);
    expect(server.refreshes).toHaveLength(1);
    expect(user().tokenRefreshFailed).toBe(false);
  });

  it('starts no refresh when it says so or when nobody can be asked', async () => {
    await expect(ask('/1', { headers: { callRefreshToken: 'false' } })).resolves.toBe(401);
    session.store.dispatch(baseSlice.actions.fetchBaseResourcesSuccess({ resources: [] }));
    await expect(ask('/1')).resolves.toBe(401);
    expect(server.refreshes).toHaveLength(0);
    expect(user().tokenRefreshFailed).toBe(false);
  });

  it('leaves nothing of a refresh that outlives the sign-in, also for the next member', async () => {
    const slow = held<Response>();
    server.refresh = () => slow.promise;
    const outcome = ask('/1');
    await pause();
    session.store.dispatch(logOutSuccess());
    session.signIn('next');
    server.accepted = 'next-renewed';
    server.refresh = async () => Response.json({ access_token: 'next-renewed', token_type: 'Bearer' });
    const next = ask('/next');
    await pause();
    slow.release(Response.json({ access_token: 'of-the-first', token_type: 'Bearer' }));

    await expect(outcome).resolves.toBe(401);
    await expect(next).resolves.toEqual({ at: '/next' });
    expect(user().tokens).toMatchObject({ accessToken: 'next-renewed', idToken: 'id-next' });
    expect(server.requests.filter(({ url }) => url.endsWith('/1'))).toHaveLength(1);
  });

  it('is not sent again for the next member when its refusal comes after the sign-out', async () => {
    const late = held<Response>();
    server.once.set('/late', late.promise);
    const outcome = ask('/late');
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
    const outcome = ask('/1');
    await pause();
    session.store.dispatch(updateSelectedPlan({} as PlanRecord));
    slow.release(Response.json({ access_token: 'second' }));

    await expect(outcome).resolves.toEqual({ at: '/1' });
    expect(user().tokens.accessToken).toBe('second');
  });

  it('takes the tokens nowhere else, and a refusal there renews nothing', async () => {
    await expect(ask('https://elsewhere.example/claims')).resolves.toBe(401);
    const [{ headers }] = server.requests;
    expect([headers.get('Authorization'), headers.get('id_token')]).toEqual([null, null]);
    expect(server.refreshes).toHaveLength(0);
  });

  it('sends nothing without an address', async () => {
    await expect(ask('')).resolves.toEqual(expect.anything());
    expect(server.requests).toHaveLength(0);
  });

  it.each([
    ['its own time limit', { timeout: 20 }, 20],
    ['a minute', {}, 60_000],
  ])('gives up after %s', async (_, request, limit) => {
    jest.useFakeTimers();
    server.once.set('/slow', new Promise(() => undefined));
    const outcome = ask('/slow', request);
    await jest.advanceTimersByTimeAsync(limit);
    jest.useRealTimers();
    const told = way === 'an API cache' ? 'TIMEOUT_ERROR' : expect.stringContaining('timeout');
    await expect(outcome).resolves.toEqual(told);
  });
});

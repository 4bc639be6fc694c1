import { createSandbox, type Sandbox } from './app.ts';
import { headerSet, origin, revokeToken, send } from './testing.ts';

const signedIn = async (sandbox: Sandbox, member: string, contract?: string) => {
  const { accessToken, idToken } = await sandbox.control.signIn(member);
  return { ...headerSet(contract), Authorization: `Bearer ${accessToken}`, id_token: idToken };
};

describe('the plans of the sandbox', () => {
  it('are open only to their member, with the whole header set', async () => {
    const sandbox = createSandbox();
    const elena = await signedIn(sandbox, 'elena');
    const jordan = await signedIn(sandbox, 'jordan');
    const home = await (await send(sandbox, '/api/home', undefined, elena)).json();
    const address = home.otherPlans[1]._links.home.href;
    const read = async (headers: Record<string, string>) => send(sandbox, address, undefined, headers);

    expect((await read(elena)).status).toBe(200);
    expect((await read(jordan)).status).toBe(403);
    expect((await read({ ...elena, id_token: jordan.id_token })).status).toBe(401);
    expect((await read(headerSet())).status).toBe(401);
    const wrong = await read({ ...elena, Contract: 'v2', appName: '' });
    expect(wrong.status).toBe(400);
    expect((await wrong.json()).error.message).toBe('appName is missing; Contract is "v2", not "new"');
  });

  it('give a download to a request with fewer headers', async () => {
    const sandbox = createSandbox();
    const { Authorization, id_token } = await signedIn(sandbox, 'jordan');
    const address = '/api/plans/8210460011/documents/plan-summary';
    const response = await send(sandbox, address, undefined, { Authorization, id_token, Contract: 'new' });
    expect(response.headers.get('Content-Type')).toBe('application/pdf');
    expect(Buffer.from(await response.arrayBuffer()).toString('latin1')).toMatch(/^%PDF-1.4[^]*%%EOF\n$/);
  });

  it('link each prior authorisation to its details', async () => {
    const sandbox = createSandbox();
    const headers = await signedIn(sandbox, 'elena');
    const read = async (address: string) => (await send(sandbox, address, undefined, headers)).json();
    const { _links } = await read('/api/home');
    const { preAuthReferrals } = await read(_links.preAuthReferrals.href);
    const [, second] = preAuthReferrals;
    const detail = await read(second._links.preAuthReferralDetails.href);
    expect(detail).toMatchObject({ authorizationId: second.authorizationId, patient: second.patient });
  });

  it('link exactly four pharmacy features for a member of the benefit manager', async () => {
    const sandbox = createSandbox();
    const headers = await signedIn(sandbox, 'samuel');
    const { _links } = await (await send(sandbox, '/api/home', undefined, headers)).json();
    const pharmacy = await (await send(sandbox, _links['find-care-rx'].href, undefined, headers)).json();
    const links = pharmacy._links;
    expect(Object.keys(links).filter((name) => name !== 'self')).toHaveLength(4);
    const prime = await (await send(sandbox, links.primeSSO.href, undefined, headers)).json();
    expect(prime.cidmUrl).toMatch(/^\/am\//);
  });
});

describe('behaviours', () => {
  it('hold for their address and their number of requests', async () => {
    const sandbox = createSandbox();
    const headers = await signedIn(sandbox, 'jordan');
    const status = async (path: string) => (await send(sandbox, path, undefined, headers)).status;
    sandbox.control.behave({ path: '/api/ho*', answer: 'unauthorized', times: 1 });
    expect(await status('/api/plans/8210460011/home')).toBe(200);
    expect([await status('/api/home'), await status('/api/home')]).toEqual([401, 200]);

    sandbox.control.behave({ path: '/api/*', answer: 'error' });
    expect([await status('/api/home'), await status('/api/home')]).toEqual([500, 500]);
    sandbox.control.behaveNormally();
    expect(await status('/api/home')).toBe(200);
  });

  it('answer in the ways that a server goes wrong', async () => {
    const sandbox = createSandbox();
    const ask = () => send(sandbox, '/api/baseResources/oskel', undefined, headerSet('v3'));
    const path = '/api/*';
    sandbox.control.behave({ path, answer: 'updateRequired' });
    const refusal = await ask();
    expect([refusal.status, (await refusal.json()).error.type]).toEqual([403, 'UPDATE_REQUIRED']);
    sandbox.control.behave({ path, answer: 'empty' });
    expect(await (await ask()).text()).toBe('');
    sandbox.control.behave({ path, answer: 'rubbish' });
    await expect((await ask()).json()).rejects.toThrow('not valid JSON');
    sandbox.control.behave({ path, answer: 'noFields' });
    expect(await (await ask()).json()).toEqual({});
    sandbox.control.behave({ path, answer: 'nulls' });
    expect(await (await ask()).json()).toMatchObject({ _links: { home: { href: null } } });
    sandbox.control.behave({ path, answer: 'drop' });
    await expect(ask()).rejects.toThrow(TypeError);
    sandbox.control.behave({ path, delay: 60 });
    const start = Date.now();
    expect((await ask()).status).toBe(200);
    expect(Date.now() - start).toBeGreaterThanOrEqual(59);
  });

  it('are set over the network too, if they make sense', async () => {
    const sandbox = createSandbox();
    const put = (body: unknown) =>
      sandbox.fetch(
        new Request(`${origin}/control/behaviour`, { method: 'PUT', body: JSON.stringify(body) }),
      );
    expect((await put({ path: '/api/*', answer: 'explode' })).status).toBe(400);
    expect((await put({ path: '/api/*', answer: 'error', times: 2 })).status).toBe(204);
    expect((await send(sandbox, '/api/home')).status).toBe(500);
  });
});

describe('what the sandbox remembers', () => {
  it('is its own, and goes with a reset', async () => {
    const [sandbox, other] = [createSandbox(), createSandbox()];
    const post = new Request(`${origin}/telemetry/analytics`, { method: 'POST', body: '{"name":"Login"}' });
    await sandbox.fetch(post);
    expect(sandbox.control.recorded('analytics')).toEqual([{ name: 'Login' }]);
    expect(other.control.recorded('analytics')).toEqual([]);
    const headers = await signedIn(sandbox, 'elena');
    sandbox.control.reset();
    expect(sandbox.control.recorded('analytics')).toEqual([]);
    expect((await send(sandbox, '/api/home', undefined, headers)).status).toBe(401);
  });
});

describe('single sign-on', () => {
  it('knows the member by the cookie until the sign-out, also behind a hop', async () => {
    const sandbox = createSandbox();
    const { idToken, accessToken } = await sandbox.control.signIn('samuel');
    const claims = JSON.parse(Buffer.from(idToken.split('.')[1], 'base64url').toString());
    const Cookie = `quillon-sso=${claims.quillonSsoTokenClaim}`;
    const form = { 'x-sso-target': 'ESI', policyId: '8210480011', RelayState: '' };

    const first = await send(sandbox, '/am/idpssoinitpost?metaAlias=/members/idp&via=gateway', form, {
      Cookie,
    });
    const hop = first.headers.get('Location') ?? '';
    expect(hop).toContain('&goto=');
    const target = decodeURIComponent(hop.split('&goto=')[1]);
    const page = await send(sandbox, target, form, { Cookie });
    expect(await page.text()).toContain('••••0011');
    expect((await send(sandbox, target, { ...form, policyId: '8210450011' }, { Cookie })).status).toBe(403);

    await revokeToken(sandbox, accessToken);
    expect((await send(sandbox, target, form, { Cookie })).status).toBe(403);
  });
});

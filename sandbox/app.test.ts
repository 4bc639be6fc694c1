import { selectMessageCenterCoverages } from '@features/messages/inbox/selectors';

import { createSandbox, type Sandbox } from './app.ts';
import { headerSet, origin, revokeToken, send } from './testing.ts';

const signedIn = async (sandbox: Sandbox, member: string, contract?: string) => {
  const { accessToken, idToken } = await sandbox.control.signIn(member);
  return { ...headerSet(contract), Authorization: `Bearer ${accessToken}`, id_token: idToken };
};

describe('sandbox plan endpoints', () => {
  it('require the plan’s own member and all app headers', async () => {
    const sandbox = createSandbox();
    const elena = await signedIn(sandbox, 'elena');
    const jordan = await signedIn(sandbox, 'jordan');
    const home = await (await send(sandbox, '/api/home', undefined, elena)).json();
    const url = home.otherPlans[1]._links.home.href;
    const read = async (headers: Record<string, string>) => send(sandbox, url, undefined, headers);

    expect((await read(elena)).status).toBe(200);
    expect((await read(jordan)).status).toBe(403);
    expect((await read({ ...elena, id_token: jordan.id_token })).status).toBe(401);
    expect((await read(headerSet())).status).toBe(401);
    const wrong = await read({ ...elena, Contract: 'v2', appName: '' });
    expect(wrong.status).toBe(400);
    expect((await wrong.json()).error.message).toBe('appName is missing; Contract is "v2", not "new"');
  });

  it('serve downloads without the full header set', async () => {
    const sandbox = createSandbox();
    const { Authorization, id_token } = await signedIn(sandbox, 'jordan');
    const url = '/api/plans/8210460011/documents/plan-summary';
    const response = await send(sandbox, url, undefined, { Authorization, id_token, Contract: 'new' });
    expect(response.headers.get('Content-Type')).toBe('application/pdf');
    expect(Buffer.from(await response.arrayBuffer()).toString('latin1')).toMatch(/^%PDF-1.4[^]*%%EOF\n$/);
  });

  it('translate what the member sees', async () => {
    const sandbox = createSandbox();
    const headers = { ...(await signedIn(sandbox, 'elena')), 'Accept-Language': 'es' };
    const read = async (url: string) => (await send(sandbox, url, undefined, headers)).json();
    const { otherPlans, _links } = await read('/api/home');
    expect(otherPlans[0]).toMatchObject({ benefitsType: 'Médica, Dental', lineOfBusiness: 'Grupo' });
    const history = await read(_links['my-health-history'].href);
    expect(history.testResults[1].testName).toBe('Colesterol total');
    const [{ medications }] = await read('/api/plans/8210450011/pharmacy/medicationCabinetMedications');
    expect(medications[0].dosageForm).toBe('Tableta');
  });

  it('link each prior authorisation to its details', async () => {
    const sandbox = createSandbox();
    const headers = await signedIn(sandbox, 'elena');
    const read = async (url: string) => (await send(sandbox, url, undefined, headers)).json();
    const { _links } = await read('/api/home');
    const { preAuthReferrals } = await read(_links.preAuthReferrals.href);
    const [, second] = preAuthReferrals;
    const detail = await read(second._links.preAuthReferralDetails.href);
    expect(detail).toMatchObject({ authorizationId: second.authorizationId, patient: second.patient });
  });

  it.each(['elena', 'priya', 'noah'])(
    'name the same plan in the messages of %s as in the form',
    async (id) => {
      const sandbox = createSandbox();
      const headers = await signedIn(sandbox, id);
      const { _links } = await (await send(sandbox, '/api/home', undefined, headers)).json();
      const version2 = await signedIn(sandbox, id, 'v2');
      const { coverages } = await (await send(sandbox, _links.coverage.href, undefined, version2)).json();
      const { messages } = await (await send(sandbox, _links['uib-receiveMessage'].href, {}, headers)).json();
      const { groupNumber, subscriberNumber } = selectMessageCenterCoverages(coverages);
      expect(messages[0]).toMatchObject({ groupNbr: groupNumber, subscriberNbr: subscriberNumber });
    },
  );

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

describe('behaviors', () => {
  it('apply only to matching paths, for the given number of requests', async () => {
    const sandbox = createSandbox();
    const headers = await signedIn(sandbox, 'jordan');
    const status = async (path: string) => (await send(sandbox, path, undefined, headers)).status;
    sandbox.control.behave({ path: '/api/ho*', response: 'unauthorized', times: 1 });
    expect(await status('/api/plans/8210460011/home')).toBe(200);
    expect([await status('/api/home'), await status('/api/home')]).toEqual([401, 200]);

    sandbox.control.behave({ path: '/api/*', response: 'error' });
    expect([await status('/api/home'), await status('/api/home')]).toEqual([500, 500]);
    sandbox.control.behaveNormally();
    expect(await status('/api/home')).toBe(200);
  });

  it('simulate each kind of server failure', async () => {
    const sandbox = createSandbox();
    const request = () => send(sandbox, '/api/baseResources/oskel', undefined, headerSet('v3'));
    const path = '/api/*';
    sandbox.control.behave({ path, response: 'updateRequired' });
    const forbidden = await request();
    expect([forbidden.status, (await forbidden.json()).error.type]).toEqual([403, 'UPDATE_REQUIRED']);
    sandbox.control.behave({ path, response: 'empty' });
    expect(await (await request()).text()).toBe('');
    sandbox.control.behave({ path, response: 'malformed' });
    await expect((await request()).json()).rejects.toThrow('not valid JSON');
    sandbox.control.behave({ path, response: 'noFields' });
    expect(await (await request()).json()).toEqual({});
    sandbox.control.behave({ path, response: 'nulls' });
    expect(await (await request()).json()).toMatchObject({ _links: { home: { href: null } } });
    sandbox.control.behave({ path, response: 'drop' });
    await expect(request()).rejects.toThrow(TypeError);
    sandbox.control.behave({ path, delay: 60 });
    const start = Date.now();
    expect((await request()).status).toBe(200);
    expect(Date.now() - start).toBeGreaterThanOrEqual(59);
  });

  it.each(['/control', '/control/reset'])('cannot be changed by a foreign page through %s', async (path) => {
    const post = (Origin: string) => send(createSandbox(), path, { do: 'reset' }, { Origin });
    expect((await post('https://elsewhere.example')).status).toBe(403);
    expect((await post(origin)).status).toBeLessThan(400);
  });

  it('can be set over HTTP, and invalid ones are rejected', async () => {
    const sandbox = createSandbox();
    const put = (body: unknown) =>
      sandbox.fetch(new Request(`${origin}/control/behavior`, { method: 'PUT', body: JSON.stringify(body) }));
    expect((await put({ path: '/api/*', response: 'explode' })).status).toBe(400);
    expect((await put({ path: '/api/*', response: 'error', times: 2 })).status).toBe(204);
    expect((await send(sandbox, '/api/home')).status).toBe(500);
  });
});

describe('sandbox state', () => {
  it('is isolated per instance and cleared on reset', async () => {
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
  it('identifies the member by cookie until sign-out, including after a gateway redirect', async () => {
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
    const text = await page.text();
    expect(text).toContain('stands in for the partner’s site');
    expect(text).toContain('••••0011');
    expect((await send(sandbox, target, { ...form, policyId: '8210450011' }, { Cookie })).status).toBe(403);

    await revokeToken(sandbox, accessToken);
    expect((await send(sandbox, target, form, { Cookie })).status).toBe(403);
  });
});

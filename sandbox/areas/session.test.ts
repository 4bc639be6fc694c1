import { createSandbox } from '../app.ts';
import {
  answerSignInPage,
  exchangeCode,
  headerSet,
  origin,
  send,
  signIn,
  withTokens,
  type FullTokens,
} from '../testing.ts';

const refresh = (sandbox: ReturnType<typeof createSandbox>, refresh_token: string) =>
  send(sandbox, '/oauth/token', { grant_type: 'refresh_token', client_id: 'oskel-local', refresh_token });

describe('the sign-in of the sandbox', () => {
  it('leads from the base resources to the home document', async () => {
    const sandbox = createSandbox();
    const base = await (await send(sandbox, '/api/baseResources/oskel', undefined, headerSet('v3'))).json();
    expect(base._links['nembra-authorization'].href).toBe(`${origin}/oauth/authorize`);

    const address = await answerSignInPage(sandbox, { member: 'elena' });
    expect(address.searchParams.get('state')).toBe('state-1');
    const tokens: FullTokens = await (
      await exchangeCode(sandbox, address.searchParams.get('code') ?? '')
    ).json();
    const home = await (await send(sandbox, base._links.home.href, undefined, withTokens(tokens))).json();
    expect(home).toMatchObject({ memberName: 'ELENA', planState: 'QV1' });
    expect(home.otherPlans[0]._links.home.href).toBe(home._links.self.href);
  });
});

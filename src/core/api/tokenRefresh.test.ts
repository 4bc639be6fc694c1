import { fetchBaseResourcesSuccess } from '@core/store/baseSlice';
import { loginSuccess } from '@core/store/userSlice';
import { createSandbox } from '@sandbox/app';
import { handleRequestsWith } from '@testing/network';
import { startSession } from '@testing/pipelineFixture';

import { generalUrlEndpoint } from './httpClient';

/** Sandbox refresh tokens are single-use, as on strict servers. */
it('keeps a member signed in when access tokens expire during concurrent requests', async () => {
  const sandbox = createSandbox();
  const { store, ways } = startSession();
  handleRequestsWith(sandbox.fetch);
  const resources = [{ feature: 'nembra-access-token', link: '/oauth/token' }];
  store.dispatch(fetchBaseResourcesSuccess({ resources }));
  store.dispatch(loginSuccess({ tokens: await sandbox.control.signIn('jordan'), username: 'jordan' }));

  for (const round of [1, 2, 3]) {
    sandbox.control.expireAccessTokens();
    const outcomes = await Promise.all([
      ...[1, 2, 3].map(() => ways['an API cache']({ url: '/api/home' })),
      ...[1, 2].map(() => generalUrlEndpoint('/api/home')),
    ]);
    expect([round, outcomes]).toEqual([
      round,
      Array(5).fill(expect.objectContaining({ memberName: 'JORDAN' })),
    ]);
  }
  expect(store.getState().user.tokenRefreshFailed).toBe(false);
});

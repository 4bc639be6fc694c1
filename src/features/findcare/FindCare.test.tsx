import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { canOpen, open as openUrl } from '@platform/links';
import { startSandboxSession } from '@testing/sandboxSession';

import { FindCareNavigator } from './FindCareNavigator';

jest.mock('@platform/links');

const page = (name: string) => ({ href: `https://partner.test/${name}` });
const app = { href: 'teladoc://home' };

async function openWith(services: object) {
  const session = await startSandboxSession('elena');
  session.editResponse('/find-care', () => services);
  const navigation = await session.open(FindCareNavigator);
  await waitFor(() => expect(screen.queryByTestId('find-care-card-skeleton')).toBeNull());
  return navigation;
}

beforeEach(() => jest.mocked(canOpen).mockResolvedValue(true));
afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

it('shows skeletons, then the error, and retries', async () => {
  const { control, holdResponses, open } = await startSandboxSession('elena');
  control.behave({ path: '*/find-care', response: 'error', times: 1 });
  const release = holdResponses('find-care');
  await open(FindCareNavigator);
  expect(screen.getAllByTestId('find-care-card-skeleton')).toHaveLength(4);
  release();
  await fireEvent.press(await screen.findByText('Try Again'));
  await screen.findByText('1-800-555-0186');
});

it('has no card for a service that could not be opened', async () => {
  await openWith({
    nurseline: {},
    _links: {
      dentalUrl: {},
      locarraPdf: null,
      virtualCareUrl: app,
      teladocUrl: { href: 'javascript:run()' },
    },
  });
  expect(screen.getByText('Find the in-network care that you need')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});

it.each([
  ['ios', { nurseline: { phoneNumber: '1-800-555-0177' } }, 'telprompt:1-800-555-0177'],
  ['android', { nurseline: { phoneNumber: '1-800-555-0177' } }, 'tel:1-800-555-0177'],
  [
    'ios',
    { ipfSite: 'INTERNAL', _links: { zelisSsoUrl: page('sso'), locarraSsoUrl: page('own') } },
    page('own').href,
  ],
  ['ios', { _links: { teladocUrl: app } }, app.href],
] as const)('on %s, the card for %j opens %s', async (os, services, url) => {
  await openWith(services);
  jest.replaceProperty(Platform, 'OS', os);
  await fireEvent.press(screen.getByRole('link'));
  await waitFor(() => expect(openUrl).toHaveBeenCalledWith(url));
});

it.each([page('store').href, 'market://details?id=app', 'itms-apps://apps.test/app'])(
  'opens %s when the virtual care app is not installed',
  async (href) => {
    jest.mocked(canOpen).mockImplementation(async (url) => url !== app.href);
    await openWith({ _links: { teladocUrl: app, teladocStore: { href } } });
    await fireEvent.press(screen.getByRole('link'));
    await waitFor(() => expect(jest.mocked(openUrl).mock.calls).toEqual([[href]]));
  },
);

it('signs on to the directory when its own site is not linked', async () => {
  const navigation = await openWith({
    ipfSite: 'INTERNAL',
    _links: { zelisSsoUrl: { ...page('sso'), name: 'a=b' } },
  });
  await fireEvent.press(screen.getByRole('link'));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'SsoWebView',
    params: { url: page('sso').href, postObject: 'a=b', screenTitle: 'Locarra®' },
  });
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { API_BASE_URL, SSO_AUTH_COOKIE } from '@core/config/constants';
import { quillonSsoTokenSelector } from '@core/store/userSelectors';
import { makePhoneCall, openWebPage } from '@core/utils/deviceLinks';
import { setCookie } from '@platform/cookies';
import { startSandboxSession } from '@testing/sandboxSession';
import { Stack } from '@ui/navigation/Stack';

import { cookieDomainOf, storePaymentCookie } from './paymentSignOn';
import { EmployeeAssistanceProgram } from './screens/EmployeeAssistanceProgram';
import { Fennory } from './screens/Fennory';
import { LearnToLive } from './screens/LearnToLive';
import { Payments } from './screens/Payments';

jest.mock('@core/utils/deviceLinks');
jest.mock('@platform/cookies');

const logError = jest.spyOn(AppMonitoringUtils, 'logError').mockImplementation();

beforeEach(jest.clearAllMocks);

describe('Fennory', () => {
  const Empty = () => null;
  const FennoryStack = () => (
    <Stack.Navigator>
      <Stack.Screen name="Fennory" component={Fennory} />
      <Stack.Screen name="SsoWebView" component={Empty} />
    </Stack.Navigator>
  );

  it("posts the link's form with the member's token", async () => {
    const { open, store } = await startSandboxSession('jordan');
    const navigation = await open(FennoryStack);
    await fireEvent.press(screen.getByTestId('fennory-cta'));
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      url: `${API_BASE_URL}/am/idpssoinitpost?spEntityID=fennory`,
      postObject: 'x-sso-target=FENNORY&policyId=8210460011&RelayState=',
      authCookie: quillonSsoTokenSelector(store.getState()),
    });
  });

  it('does nothing without a form', async () => {
    const { open, linkTo } = await startSandboxSession('jordan');
    linkTo({ 'fennory-policy-sso': '/am/idpssoinitpost' });
    const navigation = await open(FennoryStack);
    await fireEvent.press(screen.getByTestId('fennory-cta'));
    expect(navigation.getCurrentRoute()?.name).toBe('Fennory');
  });
});

it('opens Learn to Live and names the region', async () => {
  const { open, linkTo } = await startSandboxSession('jordan');
  linkTo({ 'learn-to-live': 'https://partner.example/start' });
  await open(LearnToLive);
  screen.getByText(/^Not sure where to start/);
  screen.getByText(/Velorin of Varnholm\.$/);
  await fireEvent.press(screen.getByRole('button', { name: 'Take me to the app' }));
  expect(openWebPage).toHaveBeenCalledWith('https://partner.example/start');
});

describe('the employee assistance program', () => {
  it('calls, opens the site, and shows a failed reload', async () => {
    const { open, control } = await startSandboxSession('jordan');
    await open(EmployeeAssistanceProgram);
    await screen.findByText('Child and elder care');
    await fireEvent.press(screen.getByRole('link', { name: '1-800-555-0129' }));
    expect(makePhoneCall).toHaveBeenCalledWith('1 (800) 555-0129', 'partner');
    await fireEvent.press(screen.getByRole('button', { name: 'Take me to the app' }));
    expect(openWebPage).toHaveBeenCalledWith(expect.stringContaining('employee-assistance'));

    control.behave({ path: '*/eap', response: 'error' });
    await act(async () =>
      screen.getByTestId('base-screen-scrollview').props.refreshControl.props.onRefresh(),
    );
    await screen.findByTestId('eap-error-image');
  });

  it.each([
    [{}, ['eap-error-image']],
    [{ resources: [null, { _links: { phone: { href: 8005550129 } } }] }, ['eap-phone-number']],
    [{ content: 5, resources: [{ _links: { web: { href: 'https://eap.example' } } }] }, ['eap-cta']],
    [{ title: 'Help', resources: [{ _links: { web: { href: 'javascript:x' } } }, {}] }, []],
  ])('shows what %j has', async (response, testIDs) => {
    const { open, editResponse } = await startSandboxSession('jordan');
    editResponse('/eap', () => response);
    await open(EmployeeAssistanceProgram);
    await waitFor(() => expect(screen.queryByTestId('loading-results')).toBeNull());
    expect(screen.queryAllByTestId(/^eap-/).map(({ props }) => props.testID)).toEqual(testIDs);
  });
});

describe('payments', () => {
  it('requests the portal only once the cookie is stored, and stays on an error', async () => {
    const { open, linkTo, store } = await startSandboxSession('jordan');
    linkTo({ payments: 'https://pay.members.velorin.example/ovrin/ovrin' });
    let finishStoring = () => {};
    jest.mocked(setCookie).mockReturnValueOnce(new Promise((resolve) => (finishStoring = resolve)));
    await open(Payments);
    const url = 'https://pay.members.velorin.example/oskel/ovrin';
    expect(setCookie).toHaveBeenCalledWith(url, {
      name: SSO_AUTH_COOKIE,
      value: quillonSsoTokenSelector(store.getState()),
      domain: '.members.velorin.example',
      path: '/',
      secure: true,
    });
    expect(screen.queryByTestId('payments-webview')).toBeNull();

    await act(async () => finishStoring());
    const page = screen.getByTestId('payments-webview');
    expect(page.props.source).toMatchObject({ uri: url, method: 'GET' });
    await fireEvent(page, 'httpError', { nativeEvent: { statusCode: 503, description: 'Unavailable' } });
    screen.getByTestId('payments-error');
    expect(logError).toHaveBeenCalledWith('Payments SSO Error: Unavailable', 503);
  });

  it.each(['', 'not a url', 'javascript:alert(1)'])('writes no cookie for "%s"', async (payments) => {
    const { open, linkTo } = await startSandboxSession('jordan');
    linkTo({ payments });
    await open(Payments);
    await screen.findByTestId('payments-error');
    expect(setCookie).not.toHaveBeenCalled();
    expect(logError).toHaveBeenCalledWith(expect.any(String), -1);
  });

  it.each([
    ['a%2Bb', 'a+b', 0],
    ['a%zz', '', 1],
  ])('stores the token %s as "%s"', async (token, value, reports) => {
    await storePaymentCookie('https://pay.velorin.example', token);
    expect(setCookie).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ value }));
    expect(logError).toHaveBeenCalledTimes(reports);
  });

  it.each(['localhost', 'velorin.example', '127.0.0.1'])('takes the host %s whole', (host) => {
    expect(cookieDomainOf(host)).toBe(host);
  });
});

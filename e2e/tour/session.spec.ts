import { tour } from './tour';

tour('the end of a session', /Rosa/, async ({ page, control, look, signIn, signOut }) => {
  await signOut();
  await look('Login');

  await signIn(/Rosa/);
  await page.getByTestId('home-account-btn').waitFor();
  control.behave({ path: '/oauth/token', response: 'error' });
  control.expireAccessTokens();
  // Whichever request comes next fails to refresh the tokens; the dashboard may be sending one already.
  await page.getByTestId('bottom-tab-find-care').or(page.getByTestId('screen-TokenRefreshFail')).click();
  await look('TokenRefreshFail');
});

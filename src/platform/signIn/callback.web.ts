import { callbackPath, openCallbackChannel } from './callbackChannel';

/** The sign-in popup is redirected here: it posts its URL to the main page and closes. */
if (location.pathname === callbackPath) {
  const channel = openCallbackChannel();
  channel.postMessage(location.href);
  channel.close();
  // If the popup stays open it shows the app, so remove the authorization code from its URL.
  history.replaceState(null, '', '/');
  close();
}

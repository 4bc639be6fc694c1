import { callbackPath, openCallbackChannel } from './callbackChannel';

/** The sign-in window comes back to this page: it hands its address to the page that waits, and closes. */
if (location.pathname === callbackPath) {
  const channel = openCallbackChannel();
  channel.postMessage(location.href);
  channel.close();
  // A browser that keeps the window shows the application there; the code must not stay in its address.
  history.replaceState(null, '', '/');
  close();
}

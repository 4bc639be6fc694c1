import { callbackPath, openCallbackChannel } from './callbackChannel';
import type { BrowserSession } from './types';

export const redirectUrl = `${location.origin}${callbackPath}`;

const pollInterval = 400;

function openWindow(): Window {
  const [width, height] = [480, 720];
  const left = Math.max(0, screenX + (outerWidth - width) / 2);
  const top = Math.max(0, screenY + (outerHeight - height) / 2);
  const opened = open('', 'sign-in', `popup,width=${width},height=${height},left=${left},top=${top}`);
  if (!opened) throw new Error('The browser blocked the sign-in window.');
  return opened;
}

/**
 * The session is held in memory, so sign-in uses a popup instead of a redirect. The popup opens immediately,
 * still blank, because browsers only allow popups right after a user gesture.
 */
export function openBrowserSession(): BrowserSession {
  const signInWindow = openWindow();
  const channel = openCallbackChannel();
  let pollTimer: ReturnType<typeof setInterval> | undefined;

  return {
    visit: (url, state) =>
      new Promise((resolve, reject) => {
        channel.onmessage = ({ data }: MessageEvent<string>) => {
          // Another tab may be signing in at the same time.
          if (new URL(data).searchParams.get('state') === state) resolve(data);
        };
        let wasClosed = false;
        pollTimer = setInterval(() => {
          // The popup closes itself when done; wait one more tick in case its message is still in flight.
          if (wasClosed) reject(new Error('The sign-in was cancelled.'));
          wasClosed = signInWindow.closed;
        }, pollInterval);
        signInWindow.location.replace(url);
        signInWindow.focus();
      }),
    close: () => {
      clearInterval(pollTimer);
      channel.close();
      signInWindow.close();
    },
  };
}

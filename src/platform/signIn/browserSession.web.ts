import { callbackPath, openCallbackChannel } from './callbackChannel';
import type { BrowserSession } from './types';

export const redirectUrl = `${location.origin}${callbackPath}`;

const watchTime = 400;

function openWindow(): Window {
  const [width, height] = [480, 720];
  const left = Math.max(0, screenX + (outerWidth - width) / 2);
  const top = Math.max(0, screenY + (outerHeight - height) / 2);
  const opened = open('', 'sign-in', `popup,width=${width},height=${height},left=${left},top=${top}`);
  if (!opened) throw new Error('The browser blocked the sign-in window.');
  return opened;
}

/**
 * The session lives in this page's memory, so the page stays and the sign-in has a window of its own. The
 * window opens empty at once, since browsers allow it only right after the member's click.
 */
export function openBrowserSession(): BrowserSession {
  const signInWindow = openWindow();
  const channel = openCallbackChannel();
  let watch: ReturnType<typeof setInterval> | undefined;

  return {
    visit: (address, state) =>
      new Promise((resolve, reject) => {
        channel.onmessage = ({ data }: MessageEvent<string>) => {
          // Another tab may be signing in at the same time.
          if (new URL(data).searchParams.get('state') === state) resolve(data);
        };
        let wasClosed = false;
        watch = setInterval(() => {
          // The window closes itself when it is done: its message may still be on the way at the first look.
          if (wasClosed) reject(new Error('The sign-in was cancelled.'));
          wasClosed = signInWindow.closed;
        }, watchTime);
        signInWindow.location.replace(address);
        signInWindow.focus();
      }),
    close: () => {
      clearInterval(watch);
      channel.close();
      signInWindow.close();
    },
  };
}

import { showAlert } from '@platform/alerts';
import { i18n } from '@resources/i18n';

import { callbackPath, openCallbackChannel } from './callbackChannel';
import { useSignInWindow } from './signInWindow';
import type { BrowserSession } from './types';

export const redirectUrl = `${location.origin}${callbackPath}`;

function openWindow(url = ''): Window | null {
  const [width, height] = [480, 720];
  const left = Math.max(0, screenX + (outerWidth - width) / 2);
  const top = Math.max(0, screenY + (outerHeight - height) / 2);
  const opened = open(url, 'sign-in', `popup,width=${width},height=${height},left=${left},top=${top}`);
  if (!opened) {
    showAlert({
      title: i18n.t('screens.login.popupBlocked.title'),
      message: i18n.t('screens.login.popupBlocked.message'),
    });
  }
  return opened;
}

/**
 * The session is held in memory, so sign-in uses a popup instead of a redirect. The popup opens immediately,
 * still blank, because browsers only allow popups right after a user gesture.
 *
 * With a Cross-Origin-Opener-Policy on either side the popup is cut off from this page and reports that it is
 * closed. So `closed` never ends a sign-in: the member can show the pages again, and whichever popup returns first
 * completes it.
 */
export function openBrowserSession(): BrowserSession {
  let popup = openWindow();
  if (!popup) throw new Error('The browser blocked the sign-in window.');
  const channel = openCallbackChannel();

  return {
    visit: (url, state) =>
      new Promise((resolve, reject) => {
        const finish = (settle: () => void) => {
          useSignInWindow.setState({}, true);
          settle();
        };
        channel.onmessage = ({ data }: MessageEvent<string>) => {
          // Another tab may be signing in at the same time.
          if (new URL(data).searchParams.get('state') === state) finish(() => resolve(data));
        };
        popup?.location.replace(url);
        popup?.focus();
        useSignInWindow.setState({
          show: () => {
            if (popup?.closed) popup = openWindow(url) ?? popup;
            popup?.focus();
          },
          cancel: () => finish(() => reject(new Error('The sign-in was cancelled.'))),
        });
      }),
    close: () => {
      channel.close();
      popup?.close();
    },
  };
}

import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { PageRequest, WebViewProps } from './types';
import { webUrlsOnly } from './webUrlsOnly';

export type { PageFailure, PageRequest, PageState, WebViewProps } from './types';

/** Only a browser has tabs. */
export const openInTab: ((request: PageRequest) => void) | undefined = undefined;

/**
 * On Android, `incognito` clears the app-wide cookie store, including the single sign-on cookie, so a private
 * view there only disables caching and saved form data.
 */
const privateProps = () =>
  ({
    incognito: Platform.OS === 'ios',
    cacheEnabled: false,
    cacheMode: 'LOAD_NO_CACHE',
    saveFormDataDisabled: true,
  }) as const;

/** A web view that shares the app's cookie store. */
export const WebView = webUrlsOnly((props: WebViewProps) => {
  const { title, url, headers, body, isPrivate, isHidden, testID, onPageChange, onFailure } = props;
  const page = useRef<NativeWebView<object>>(null);
  useEffect(() => {
    if (isHidden) page.current?.injectJavaScript('document.activeElement.blur(); true');
  }, [isHidden]);
  const method = props.method?.toUpperCase() ?? 'GET';
  /** The system ends a page's process to free memory, which leaves the view blank. */
  const reportTermination = () => onFailure?.({ code: -1, description: 'The page was terminated.' });
  return (
    <NativeWebView
      ref={page}
      accessibilityLabel={title}
      testID={testID}
      // iOS refuses to load a GET request that has a body.
      source={{ uri: url, method, headers, body: method === 'POST' ? body : undefined }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      startInLoadingState
      // Like iOS, open links for a new window in this view. By default Android opens them in a view that isn't shown.
      setSupportMultipleWindows={false}
      {...(isPrivate && privateProps())}
      onNavigationStateChange={({ url, loading }) => onPageChange?.({ url, isLoading: loading })}
      onError={({ nativeEvent: { code, description } }) => onFailure?.({ code, description })}
      onHttpError={({ nativeEvent: { statusCode, description } }) =>
        onFailure?.({ code: statusCode, description })
      }
      onContentProcessDidTerminate={reportTermination}
      onRenderProcessGone={reportTermination}
    />
  );
});

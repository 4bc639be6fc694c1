import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export type { PageFailure, PageState, WebViewProps } from './types';

/**
 * Android's incognito mode empties the cookie store that the whole application shares, the single sign-on's
 * cookie included; there, a private view only keeps no pages and no entries.
 */
const privateProps = {
  incognito: Platform.OS === 'ios',
  cacheEnabled: false,
  cacheMode: 'LOAD_NO_CACHE',
  saveFormDataDisabled: true,
} as const;

/** Shows a page with the cookies of the application's own store. */
export function WebView(props: WebViewProps) {
  const { title, address, headers, body, isPrivate, testID, onPageChange, onFailure } = props;
  const method = props.method?.toUpperCase() ?? 'GET';
  return (
    <NativeWebView
      accessibilityLabel={title}
      testID={testID}
      // iOS refuses to load a page by a GET with a body.
      source={{ uri: address, method, headers, body: method === 'POST' ? body : undefined }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      startInLoadingState
      {...(isPrivate && privateProps)}
      onNavigationStateChange={({ url, loading }) => onPageChange?.({ address: url, isLoading: loading })}
      onError={({ nativeEvent: { code, description } }) => onFailure?.({ code, description })}
      onHttpError={({ nativeEvent: { statusCode, description } }) =>
        onFailure?.({ code: statusCode, description })
      }
    />
  );
}

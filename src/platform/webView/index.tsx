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
  const { title, address, method = 'GET', headers, body, isPrivate, testID, onPageChange, onFailure } = props;
  return (
    <NativeWebView
      accessibilityLabel={title}
      testID={testID}
      source={{ uri: address, method: method.toUpperCase(), headers, body }}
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

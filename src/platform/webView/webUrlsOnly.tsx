import { useEffect, type ComponentType } from 'react';

import type { WebViewProps } from './types';

/** Partners' links are untrusted: a "javascript:" URL would run inside the app. */
export const isWebUrl = (url: string): boolean => /^https?:\/\//i.test(url);

/** Reports a URL that isn't allowed like a page that failed to load. */
export const webUrlsOnly = (Page: ComponentType<WebViewProps>) =>
  function WebView(props: WebViewProps) {
    const { url, onFailure } = props;
    const isAllowed = isWebUrl(url);
    useEffect(() => {
      if (!isAllowed) onFailure?.({ code: -1, description: 'This is not the URL of a web page.' });
    }, [isAllowed, onFailure]);
    return isAllowed ? <Page {...props} /> : null;
  };

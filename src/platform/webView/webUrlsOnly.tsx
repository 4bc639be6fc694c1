import { useEffect, type ComponentType } from 'react';

import type { WebViewProps } from './types';

/** Partners' links are untrusted: a "javascript:" URL would run inside the app. Reports it like a failed page. */
export const webUrlsOnly = (Page: ComponentType<WebViewProps>) =>
  function WebView(props: WebViewProps) {
    const { url, onFailure } = props;
    const isWebUrl = /^https?:\/\//i.test(url);
    useEffect(() => {
      if (!isWebUrl) onFailure?.({ code: -1, description: 'This is not the URL of a web page.' });
    }, [isWebUrl, onFailure]);
    return isWebUrl ? <Page {...props} /> : null;
  };

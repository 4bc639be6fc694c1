import { useEffect, useId, useRef } from 'react';

import type { WebViewProps } from './types';

export type { PageFailure, PageState, WebViewProps } from './types';

/** Pages of others may do anything but lead this page away: the session lives in its memory. */
const permissions = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-same-origin',
  'allow-scripts',
].join(' ');

function postForm(address: string, body: string, target: string): void {
  const form = Object.assign(document.createElement('form'), { action: address, method: 'POST', target });
  for (const [name, value] of new URLSearchParams(body)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}

/** Nothing for a page of another host, whose address is its own business. */
function pageOf({ contentWindow }: HTMLIFrameElement): string | undefined {
  try {
    return contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** A frame takes no headers and doesn't tell of failures; cookies of this page's own host go along. */
export function WebView({ title, address, method = 'GET', body = '', testID, onPageChange }: WebViewProps) {
  const name = `frame${useId()}`;
  const frame = useRef<HTMLIFrameElement>(null);
  const isPost = method.toUpperCase() === 'POST';

  useEffect(() => {
    if (isPost) postForm(address, body, name);
    else if (frame.current) frame.current.src = address;
  }, [address, body, isPost, name]);

  return (
    <iframe
      ref={frame}
      name={name}
      title={title}
      data-testid={testID}
      sandbox={permissions}
      style={{ flex: 1, width: '100%', border: 0 }}
      onLoad={({ currentTarget }) => {
        // The frame also reports the empty page that it starts with.
        if (pageOf(currentTarget) !== 'about:blank') onPageChange?.({ address, isLoading: false });
      }}
    />
  );
}

import { useEffect, useId, useRef } from 'react';

import { open } from '@platform/links';

import type { PageRequest, WebViewProps } from './types';
import { isWebUrl, webUrlsOnly } from './webUrlsOnly';

export type { PageFailure, PageRequest, PageState, WebViewProps } from './types';

/** Top-level navigation is deliberately not allowed: it would lose the in-memory session. */
const permissions = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-same-origin',
  'allow-scripts',
].join(' ');

function postForm(url: string, body: string, target: string): void {
  const form = Object.assign(document.createElement('form'), { action: url, method: 'POST', target });
  const fields = [...new URLSearchParams(body)].map(([name, value]) =>
    Object.assign(document.createElement('input'), { type: 'hidden', name, value }),
  );
  form.append(...fields);
  document.body.append(form);
  // A field named "submit" or "remove" hides the form's own method.
  HTMLFormElement.prototype.submit.call(form);
  document.body.removeChild(form);
}

const isPost = (method = 'GET') => method.toUpperCase() === 'POST';

export function openInTab({ url, method, body = '' }: PageRequest): void {
  if (!isWebUrl(url)) return;
  if (isPost(method)) postForm(url, body, '_blank');
  else void open(url);
}

/** Returns undefined for a cross-origin page, whose URL can't be read. */
function pageOf({ contentWindow }: HTMLIFrameElement): string | undefined {
  try {
    return contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** An iframe can't send custom headers or report load errors. Cookies for the current host are sent. */
function Frame({ title, url, method, body = '', testID, onPageChange }: WebViewProps) {
  const name = `frame${useId()}`;
  const frame = useRef<HTMLIFrameElement>(null);
  const isForm = isPost(method);

  useEffect(() => {
    if (isForm) postForm(url, body, name);
    else if (frame.current) frame.current.src = url;
  }, [url, body, isForm, name]);

  return (
    <iframe
      ref={frame}
      name={name}
      title={title}
      data-testid={testID}
      sandbox={permissions}
      style={{ flex: 1, width: '100%', border: 0 }}
      onLoad={({ currentTarget }) => {
        // The iframe also fires `load` for its initial about:blank page.
        if (pageOf(currentTarget) !== 'about:blank') onPageChange?.({ url, isLoading: false });
      }}
    />
  );
}

export const WebView = webUrlsOnly(Frame);

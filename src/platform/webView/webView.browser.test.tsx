/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { openInTab, WebView } from './index.web';
import type { WebViewProps } from './types';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const submitted: string[] = [];
HTMLFormElement.prototype.submit = function submit() {
  const fields = [...new FormData(this)].map(([name, value]) => `${name}=${String(value)}`);
  submitted.push(`${this.getAttribute('action')} ${fields.join('&')}`);
};

const renderPage = async (props: Omit<WebViewProps, 'title'>) => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(<WebView title="Partner" {...props} />));
};

afterEach(() => {
  document.body.replaceChildren();
  submitted.length = 0;
});

it('posts fields whose names are also those of form methods', async () => {
  const body = 'submit=Go&append=1&remove=2&x-sso-target=ESI';
  await renderPage({ url: 'https://partner.example/start', method: 'post', body });
  expect(submitted).toEqual([`https://partner.example/start ${body}`]);
  expect(document.querySelector('form')).toBeNull();
});

it.each(['GET', 'POST'])('does not load a script URL with %s', async (method) => {
  const onFailure = jest.fn();
  const url = 'javascript:parent.alert(1)';
  const clickLink = jest.spyOn(HTMLElement.prototype, 'click');
  await renderPage({ url, method, onFailure });
  openInTab({ url, method });
  expect(clickLink).not.toHaveBeenCalled();
  expect(document.querySelector('iframe')).toBeNull();
  expect(submitted).toEqual([]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

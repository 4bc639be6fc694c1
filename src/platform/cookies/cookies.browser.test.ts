/**
 * @jest-environment jsdom
 * @jest-environment-options {"url": "https://app.velorin.example/am/page"}
 */
import { clearCookies, setCookie } from './index.web';

it.each([
  [
    'when the page is left, until it is restored',
    () => dispatchEvent(new Event('pagehide')),
    'sso=host; sso=parent',
  ],
  ['at sign-out, for good', clearCookies, ''],
])('clears cookies of one name for the host and its parent domain %s', async (_, leave, restored) => {
  const cookie = { name: 'sso', path: '/', secure: true };
  await setCookie('', { ...cookie, value: 'host', domain: 'app.velorin.example', path: '/am' });
  await setCookie('', { ...cookie, value: 'parent', domain: '.velorin.example' });
  await setCookie('', { ...cookie, value: 'foreign', domain: '.partner.example' });
  expect(document.cookie).toBe('sso=host; sso=parent');
  await leave();
  expect(document.cookie).toBe('');
  dispatchEvent(new Event('pageshow'));
  expect(document.cookie).toBe(restored);
});

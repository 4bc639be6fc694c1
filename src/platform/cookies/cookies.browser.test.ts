/**
 * @jest-environment jsdom
 * @jest-environment-options {"url": "https://app.velorin.example/am/page"}
 */
import { clearCookies, setCookie } from './index.web';

it.each([
  ['at sign-out', clearCookies],
  ['when the page is left', () => dispatchEvent(new Event('pagehide'))],
])('clears cookies of one name for the host and its parent domain %s', async (_, leave) => {
  const cookie = { name: 'sso', path: '/', secure: true };
  await setCookie('', { ...cookie, value: 'host', domain: 'app.velorin.example', path: '/am' });
  await setCookie('', { ...cookie, value: 'parent', domain: '.velorin.example' });
  await setCookie('', { ...cookie, value: 'foreign', domain: '.partner.example' });
  expect(document.cookie).toBe('sso=host; sso=parent');
  await leave();
  expect(document.cookie).toBe('');
});

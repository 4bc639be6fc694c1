import { buildSsoHeader, buildSsoObject, getCookieDomainName, getPolicyIdFromUrl, SsoTypes } from './sso';

it('encodes the policy id in the URL but not in the form body', () => {
  const link = '/am/idpssoinit?metaAlias=/idp&policyId=A B%2F1&spEntityID=urn:partner';
  expect(buildSsoObject(link, 'token', SsoTypes.ExpressScriptsSso, 'Home delivery', 'a=b&c')).toEqual({
    url: 'http://localhost:8787/am/idpssoinit?metaAlias=/idp&policyId=A%20B%252F1&spEntityID=urn:partner',
    postObject: 'x-sso-target=ESI&policyId=A B%2F1&RelayState=a=b&c',
    headers: buildSsoHeader('token'),
    screenTitle: 'Home delivery',
    authCookie: 'token',
  });
  expect(buildSsoHeader('token').Cookie).toBe(
    'quillon-sso=token; domain=localhost:8787; path=/am; secure=true;',
  );
});

it('extracts the policy id and the cookie domain', () => {
  expect(getPolicyIdFromUrl('https://a.example/?x=1&policyId=4%2B5&spEntityID=z')).toBe('4%2B5');
  expect(getPolicyIdFromUrl('https://a.example/?policyId=45')).toBe('45');
  expect(getPolicyIdFromUrl('https://a.example/')).toBeUndefined();
  expect(getCookieDomainName('https://sso.example/am/start')).toBe('sso.example');
  expect(getCookieDomainName('/am/start')).toBe('localhost:8787');
});

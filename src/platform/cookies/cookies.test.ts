it.each([
  ['LOCAL', 'http://192.168.1.20:8787', 'http:', false],
  ['LOCAL', 'https://sandbox.example', 'https:', true],
  ['Production', 'https://api.example', 'https:', true],
  ['Acceptance', 'http://api.example', 'https:', true],
])('in %s with the API at %s, sets cookies for %s', async (environment, api, protocol, secure) => {
  jest.resetModules();
  jest.doMock('@platform/configuration', () => ({
    configuration: { API_ENVIRONMENT: environment, API_BASE_URL: api },
  }));
  const cookie = { name: 'sso', value: 'token', path: '/am' };
  await jest
    .requireActual('./index')
    .setCookie('https://192.168.1.20:8787/am', { ...cookie, domain: '192.168.1.20:8787', secure: true });
  expect(jest.requireMock('@preeternal/react-native-cookie-manager').default.set).toHaveBeenCalledWith(
    `${protocol}//192.168.1.20:8787/am`,
    { ...cookie, domain: '192.168.1.20', secure },
  );
});

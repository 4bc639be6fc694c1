import type * as Constants from './constants';

const constantsOf = (API_ENVIRONMENT: string): typeof Constants => {
  const { buildConfiguration } = jest.requireActual('../../../config/build');
  jest.doMock('@platform/configuration', () => ({
    configuration: buildConfiguration({ API_ENVIRONMENT, API_URL: 'https://api.example/base' }),
  }));
  jest.resetModules();
  return jest.requireActual('./constants');
};

it('uses the local sandbox URL in development and the shared sandbox otherwise', () => {
  expect(constantsOf('LOCAL').SANDBOX_API_URL).toBe('https://api.example/base');
  expect(constantsOf('Production').SANDBOX_API_URL).toMatch(/^https:.*\/api\/baseResources\/oskel$/);
  expect(constantsOf('Production').API_URL).toBe('https://api.example/base');
});

import { baseSlice } from '@core/store/baseSlice';
import { type startSession } from '@testing/pipelineFixture';

/** The configuration is read once, at module load. */
const within = (settings: Record<string, string>) => {
  let isTrustedUrl: (url: string) => boolean = () => false;
  jest.isolateModules(() => {
    jest.doMock('@platform/configuration', () => ({
      configuration: jest.requireActual('../../../config/build').buildConfiguration(settings),
    }));
    const { startSession: start } = jest.requireActual('@testing/pipelineFixture') as {
      startSession: typeof startSession;
    };
    start().store.dispatch(
      baseSlice.actions.fetchBaseResourcesSuccess({
        resources: [{ feature: 'home', link: 'https://members.velorin.example/home' }],
      }),
    );
    ({ isTrustedUrl } = jest.requireActual('./trustedHosts'));
  });
  return isTrustedUrl;
};

const live = {
  API_ENVIRONMENT: 'Production',
  API_BASE_URL: 'https://api.velorin.example',
  API_URL: 'https://start.velorin.example/api/baseResources/oskel',
  API_TRUSTED_HOSTS: 'files.partner.example, .cdn.example',
};

it.each([
  ['https://api.velorin.example/claims', true],
  ['https://API.velorin.example:8443/claims', true],
  ['https://start.velorin.example/', true],
  ['https://sandbox.quillon.example/api', true],
  ['https://members.velorin.example/home/2', true],
  ['https://files.partner.example/1.pdf', true],
  ['https://eu.cdn.example/1.pdf', true],
  ['http://api.velorin.example/claims', false],
  ['https://velorin.example/claims', false],
  ['https://evilapi.velorin.example/', false],
  ['https://api.velorin.example.evil.example/', false],
  ['https://api.velorin.example@evil.example/', false],
  ['https://evil.example/?https://api.velorin.example/', false],
  ['https://evilcdn.example/', false],
  ['https://cdn.example/', false],
  ['https://more.files.partner.example/', false],
  ['claims', false],
  ['', false],
])('allows tokens for %s in a live build: %s', (url, expected) => {
  expect(within(live)(url)).toBe(expected);
});

it('allows plain HTTP only in the local environment', () => {
  expect(within({})('http://localhost:8787/api/claims')).toBe(true);
  expect(within({})('http://elsewhere.example/api/claims')).toBe(false);
});

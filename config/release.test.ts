import { buildConfiguration, configurationKeys } from './build';
import { configurationProblems } from './release';

const complete = {
  ...Object.fromEntries(configurationKeys.map((key) => [key, 'https://api.insurer.example'])),
  API_ENVIRONMENT: 'Production',
  API_TRUSTED_HOSTS: 'pharmacy.insurer.example, .files.example',
};

it.each([
  ['no settings', {}],
  ['a sandbox on the local network', { API_BASE_URL: 'http://192.168.1.20:8787' }],
  ['a complete release', complete],
  ['a release without an optional key', { ...complete, MAP_ANDROID_API_KEY: undefined }],
  ['a release whose API has one host', { ...complete, API_TRUSTED_HOSTS: '' }],
])('builds with %s', (_, environment) => {
  expect(configurationProblems(environment)).toEqual([]);
});

it.each([
  [{ ...complete, API_URL: undefined, CLIENT_ID: '' }, 'These keys must be set: API_URL, CLIENT_ID.'],
  [{ ...complete, API_BASE_URL: 'http://api.insurer.example' }, 'API_BASE_URL must be an https URL.'],
  [
    { API_URL: 'https://10.insurer.example/base' },
    'API_ENVIRONMENT must be set, because API_URL is not a local URL.',
  ],
])('refuses a build and names the key (%#)', (environment, problem) => {
  expect(configurationProblems(environment)).toEqual([problem]);
});

it.each([undefined, 'https://files.example', 'files.example:8443', 'files.example rx.example'])(
  'refuses a release that trusts the hosts %j',
  (hosts) => {
    const problems = configurationProblems({ ...complete, API_TRUSTED_HOSTS: hosts });
    expect(problems).toEqual([expect.stringContaining('API_TRUSTED_HOSTS must be')]);
  },
);

it('uses the host in API_BASE_URL for every URL of the sandbox', () => {
  const configuration = buildConfiguration({ API_BASE_URL: 'http://192.168.1.20:8787' });
  expect(JSON.stringify(configuration)).not.toContain('localhost');
  expect(configuration.API_URL).toBe('http://192.168.1.20:8787/api/baseResources/oskel');
});

import { buildConfiguration, configurationKeys } from './build.ts';

type Environment = Record<string, string | undefined>;

/** This machine or its local network, where a phone reaches the sandbox. */
const localHost = /^(localhost|\[::1\]|(127|10|192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+)+|[\w-]+\.local)$/;

const apiKeys = ['API_BASE_URL', 'API_URL'] as const;

/** What makes these settings unfit to build with: sandbox values in a release, or a real API treated as local. */
export function configurationProblems(environment: Environment): string[] {
  const configuration = buildConfiguration(environment);
  const urlOf = (key: (typeof apiKeys)[number]) =>
    URL.canParse(configuration[key]) ? new URL(configuration[key]) : undefined;

  if (!environment.API_ENVIRONMENT) {
    const remote = apiKeys.filter((key) => !localHost.test(urlOf(key)?.hostname ?? ''));
    return remote.map((key) => `API_ENVIRONMENT must be set, because ${key} is not a local URL.`);
  }
  if (environment.API_ENVIRONMENT === 'LOCAL') return [];

  // A key whose default is empty is optional. Any other default belongs to the sandbox.
  const defaults = buildConfiguration({});
  const missing = configurationKeys.filter((key) => defaults[key] !== '' && !environment[key]);
  // Whole areas fail if a host that the API links to is missing here, so a release can't leave it out.
  const trustedHosts = environment.API_TRUSTED_HOSTS?.split(',');
  const areHostsValid = trustedHosts?.every((host) => /^[\w.-]*$/.test(host.trim()));
  const insecure = apiKeys.filter((key) => environment[key] && urlOf(key)?.protocol !== 'https:');
  return [
    ...(missing.length > 0 ? [`These keys must be set: ${missing.join(', ')}.`] : []),
    ...insecure.map((key) => `${key} must be an https URL.`),
    ...(areHostsValid
      ? []
      : ['API_TRUSTED_HOSTS must be a comma-separated list of host names, or an empty value.']),
  ];
}

export function assertBuildable(environment: Environment): void {
  const problems = configurationProblems(environment);
  if (problems.length > 0) throw new Error(`Refusing to build (see config/build.ts). ${problems.join(' ')}`);
}

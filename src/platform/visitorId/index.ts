import { buildConfiguration } from '@platform/configuration';

const digits = 38;

const drawId = () => Array.from({ length: digits }, () => Math.floor(Math.random() * 10)).join('');

let id: string | undefined;

/** The analytics service's ID for this installation. Its SDK is native-only. */
export async function getExperienceCloudId(): Promise<string> {
  if (buildConfiguration.API_ENVIRONMENT !== 'LOCAL') {
    throw new Error('The analytics identity client is not available.');
  }
  id ??= drawId();
  return id;
}

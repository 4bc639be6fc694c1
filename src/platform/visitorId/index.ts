import { buildConfiguration } from '@platform/configuration';

const digits = 38;

const drawId = () => Array.from({ length: digits }, () => Math.floor(Math.random() * 10)).join('');

let id: string | undefined;

/** The number by which the analytics service knows this installation. Its client exists only as native code. */
export async function getExperienceCloudId(): Promise<string> {
  if (buildConfiguration.API_ENVIRONMENT !== 'LOCAL') {
    throw new Error('The analytics identity client is not available.');
  }
  id ??= drawId();
  return id;
}

import { buildConfiguration } from '@platform/configuration';

/** The build's settings, by their names: fixed for the life of the process. */
export const configuration = buildConfiguration;

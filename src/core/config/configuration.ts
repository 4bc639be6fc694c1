import { buildConfiguration } from '@platform/configuration';

/** Build-time configuration; constant at runtime. */
export const configuration = buildConfiguration;

import { configuration } from '@platform/configuration';
import { createTelemetry } from '@platform/telemetry';

import type { AnalyticsClient } from './types';

const idLength = 38;

let id: string | undefined;

/** Used without the vendor's SDK: reports to the sandbox in the local environment, and nowhere otherwise. */
export const sandboxClient: AnalyticsClient = {
  sendEvent: createTelemetry('analytics'),

  async getExperienceCloudId() {
    if (configuration.API_ENVIRONMENT !== 'LOCAL') {
      throw new Error('The analytics identity client is not available.');
    }
    id ??= Array.from({ length: idLength }, () => Math.floor(Math.random() * 10)).join('');
    return id;
  },
};

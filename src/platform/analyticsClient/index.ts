import { configuration } from '@platform/configuration';
import { reportError } from '@platform/monitoringClient';

import { sandboxClient } from './sandboxClient';
import type { AnalyticsClient } from './types';

let client: Promise<AnalyticsClient> | undefined;

const onError = (error: unknown) => reportError(`Analytics failed: ${String(error)}`, -1);

/** The vendor's native modules are only linked when the key is set (react-native.config.js), so load them on demand. */
const getClient = () =>
  (client ??= configuration.ADOBE_APP_ID
    ? import('./vendorClient').then(({ startVendorClient }) => startVendorClient(configuration.ADOBE_APP_ID))
    : Promise.resolve(sandboxClient));

export const sendEvent: AnalyticsClient['sendEvent'] = (event) =>
  void getClient()
    .then((loaded) => loaded.sendEvent(event))
    .catch(onError);

export const getExperienceCloudId = async (): Promise<string> => (await getClient()).getExperienceCloudId();

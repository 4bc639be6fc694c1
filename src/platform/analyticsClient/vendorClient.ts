import { MobileCore } from '@adobe/react-native-aepcore';
import { Edge, ExperienceEvent } from '@adobe/react-native-aepedge';
import { Identity } from '@adobe/react-native-aepedgeidentity';

import type { AnalyticsClient } from './types';

export async function startVendorClient(appId: string): Promise<AnalyticsClient> {
  await MobileCore.initializeWithAppId(appId);
  return {
    sendEvent: ({ xdmData }) => Edge.sendEvent(new ExperienceEvent({ xdmData })),
    getExperienceCloudId: () => Identity.getExperienceCloudId(),
  };
}

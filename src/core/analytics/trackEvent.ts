import { sendEvent } from '@platform/analyticsClient';

import { _buildEvent, type AnalyticsEvent } from './experienceEvent';
import { AppMonitoringUtils } from './monitoring';

/** Hands the event over and goes on: nobody waits for analytics, and none of its failures gets out. */
export function trackEvent(event: AnalyticsEvent): void {
  try {
    sendEvent({ xdmData: _buildEvent(event) });
  } catch (error) {
    // An error's own fields are hidden from JSON unless they are named.
    AppMonitoringUtils.logError(JSON.stringify(error, ['name', 'message']), -1);
  }
}

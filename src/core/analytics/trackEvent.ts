import { sendEvent } from '@platform/analyticsClient';

import { _buildEvent, type AnalyticsEvent } from './experienceEvent';
import { AppMonitoringUtils } from './monitoring';

/** Fire and forget: never blocks the caller and never throws. */
export function trackEvent(event: AnalyticsEvent): void {
  try {
    sendEvent({ xdmData: _buildEvent(event) });
  } catch (error) {
    // JSON.stringify skips an Error's own properties unless they are listed explicitly.
    AppMonitoringUtils.logError(JSON.stringify(error, ['name', 'message']), -1);
  }
}

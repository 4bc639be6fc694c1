import { getErrorString } from '@core/api/errorText';
import type { AnalyticsUserContext } from '@core/store/contextSelectors';

import { Screens, type ScreenRecord } from './analyticsScreens';
import {
  ANALYTICS_TYPES,
  AnalyticsEvents,
  type ANALYTICS_MESSAGE_ACTIONS,
  type ANALYTICS_PERMISSION_NAME,
  type ANALYTICS_PREFERENCE_CATEGORIES,
  type ValueOf,
} from './analyticsTables';
import { setVisitor } from './experienceEvent';
import { trackEvent } from './trackEvent';

// Callers of the tracking functions can get the constants here, too.
export * from './analyticsTables';
export { Screens } from './analyticsScreens';
export { _buildEvent, type AnalyticsEvent, type AnalyticsXdmRecord } from './experienceEvent';
export { trackPharmacySearchEvent, trackProviderSearchEvent, trackSearchEvent } from './searchEvents';
export { trackEvent } from './trackEvent';

export function onLogin(context: AnalyticsUserContext): void {
  setVisitor(true, context);
  trackEvent(AnalyticsEvents.Login);
}

/** The last event that identifies the member; later events are anonymous. */
export function onLogout(context: AnalyticsUserContext): void {
  setVisitor(false, context);
  trackEvent(AnalyticsEvents.Logout);
  setVisitor(false);
}

const screenRecord = (routeName: string): Partial<ScreenRecord> & { name: string } =>
  Screens[routeName] ?? { name: routeName };

export function trackScreenView(routeName = 'Launch', previousRouteName = 'Launch'): void {
  const { name, sectionLevel1, sectionLevel2, sectionLevel3, pageURL } = screenRecord(routeName);
  trackEvent({
    type: 1,
    name,
    vars: { eVar5: sectionLevel1, eVar6: sectionLevel2, eVar7: sectionLevel3, eVar9: pageURL },
    props: {
      prop2: name,
      prop6: sectionLevel1,
      prop7: sectionLevel2,
      prop8: sectionLevel3,
      prop10: pageURL,
      prop11: screenRecord(previousRouteName).pageURL ?? 'Unknown',
    },
  });
}

export const trackErrorEvent = (failure: unknown = ''): void =>
  trackEvent({
    type: ANALYTICS_TYPES.PAGE_ERROR,
    name: 'Page Error',
    vars: { eVar54: getErrorString(failure) },
  });

export const trackPreferenceUpdatedEvent = (
  category: ValueOf<typeof ANALYTICS_PREFERENCE_CATEGORIES>,
): void =>
  trackEvent({
    type: ANALYTICS_TYPES.PREFERENCE_UPDATE,
    name: 'Preference Update',
    vars: { eVar145: category },
  });

interface DialogOptions {
  callToActionText?: string;
}

const dialogVars = (name: string, kind: string, { callToActionText }: DialogOptions) => ({
  eVar125: name,
  eVar126: kind,
  eVar127: callToActionText || undefined,
});

export const trackDialogImpressionEvent = (name: string, kind: string, options: DialogOptions = {}): void =>
  trackEvent({
    type: ANALYTICS_TYPES.DIALOG_IMPRESSION,
    name: 'Dialog Impression',
    vars: dialogVars(name, kind, options),
  });

export const trackDialogClickEvent = (name: string, kind: string, options: DialogOptions = {}): void =>
  trackEvent({
    type: ANALYTICS_TYPES.DIALOG_CLICK,
    name: 'Dialog Click',
    vars: dialogVars(name, kind, options),
  });

export const trackInternalLinkClickEvent = (area: string, linkName: string, linkType: string): void =>
  trackEvent({
    type: ANALYTICS_TYPES.INTERNAL_LINK_CLICK,
    name: 'Internal Link Click',
    vars: { eVar15: area, eVar13: linkName, eVar18: linkType },
    props: { prop15: area, prop16: linkName, prop17: linkType },
  });

export const trackMessageCenterAction = (action: ValueOf<typeof ANALYTICS_MESSAGE_ACTIONS>): void =>
  trackInternalLinkClickEvent('message center', action, action);

export const trackPermissionRequestEvent = (
  permission: ValueOf<typeof ANALYTICS_PERMISSION_NAME>,
  isAllowed: boolean,
): void =>
  trackEvent({
    type: ANALYTICS_TYPES.PERMISSION_REQUESTED,
    name: 'Permission Request',
    vars: { eVar154: `${permission}:${isAllowed ? 'allowed' : 'denied'}` },
  });

export const trackDownloadEvent = (fileNameOrKind: string, extension: string): void =>
  trackEvent({
    type: ANALYTICS_TYPES.DOWNLOAD,
    name: 'Download',
    vars: { eVar41: fileNameOrKind, eVar42: extension },
  });

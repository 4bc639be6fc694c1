import { isRecord, phoneOf, recordsOf, withTexts } from '@core/api/normalize';

import { forEveryKind } from './selectors';
import type { MemberPreferences, NotificationPreference } from './types';

const channelsOf = (choice?: NotificationPreference | null): NotificationPreference => ({
  email: choice?.email === true,
  text: choice?.text === true,
});

export function normalizePreferences(response?: MemberPreferences | null): MemberPreferences {
  if (!isRecord(response)) throw new Error('The response has no preferences.');
  const info = response.preferredContactInfo;
  if (!isRecord(info)) return {};
  const address = isRecord(info.mailingAddress) ? info.mailingAddress : {};
  return {
    preferredContactInfo: {
      ...withTexts(info, 'email', 'spokenLanguage', 'writtenLanguage'),
      phoneNumber: phoneOf(info.phoneNumber),
      textPhoneNumber: { number: phoneOf(info.textPhoneNumber?.number) },
      mailingAddress: withTexts(address, 'addressLine1', 'addressLine2', 'city', 'state', 'zip'),
      marketingSalesCallOptOut: info.marketingSalesCallOptOut === true,
      raceDetails: recordsOf(info.raceDetails).map((entry) => withTexts(entry, 'raceCode')),
      ethnicDetails: recordsOf(info.ethnicDetails).map((entry) => withTexts(entry, 'ethnicCode')),
      ...forEveryKind((kind) => channelsOf(info[kind])),
      showPaperlessDialog: info.showPaperlessDialog === true,
    },
  };
}

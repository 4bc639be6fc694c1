import { commonTexts } from './common.ts';
import { badgeComponentTexts } from './components/badge.ts';
import { claimsComponentTexts } from './components/claims.ts';
import { drugsComponentTexts } from './components/drugs.ts';
import { filtersComponentTexts } from './components/filters.ts';
import { findCareComponentTexts } from './components/findCare.ts';
import { generalComponentTexts } from './components/general.ts';
import { glossaryComponentTexts } from './components/glossary.ts';
import { mapsComponentTexts } from './components/maps.ts';
import { messagesComponentTexts } from './components/messages.ts';
import { pharmacyRecordsComponentTexts } from './components/pharmacyRecords.ts';
import { pharmacySearchComponentTexts } from './components/pharmacySearch.ts';
import { planComponentTexts } from './components/plan.ts';
import { priorAuthComponentTexts } from './components/priorAuth.ts';
import { settingsComponentTexts } from './components/settings.ts';
import { controlTexts } from './controls.ts';
import { claimsTexts } from './screens/claims.ts';
import { clinicalReviewsTexts } from './screens/clinicalReviews.ts';
import { contactInformationTexts } from './screens/contactInformation.ts';
import { contactUsTexts } from './screens/contactUs.ts';
import { coverageTexts } from './screens/coverage.ts';
import { currentProviderTexts } from './screens/currentProvider.ts';
import { drugsTexts } from './screens/drugs.ts';
import { findCareTexts } from './screens/findCare.ts';
import { healthHistoryTexts } from './screens/healthHistory.ts';
import { homeTexts } from './screens/home.ts';
import { liveChatTexts } from './screens/liveChat.ts';
import { medicineCabinetTexts } from './screens/medicineCabinet.ts';
import { messagesTexts } from './screens/messages.ts';
import { pharmacyTexts } from './screens/pharmacy.ts';
import { planTexts } from './screens/plan.ts';
import { priorAuthTexts } from './screens/priorAuth.ts';
import { programsTexts } from './screens/programs.ts';
import { providerChangeTexts } from './screens/providerChange.ts';
import { providerSearchTexts } from './screens/providerSearch.ts';
import { sessionTexts } from './screens/session.ts';
import { settingsTexts } from './screens/settings.ts';
import { spendingTexts } from './screens/spending.ts';
import { transportationTexts } from './screens/transportation.ts';
import type { TextTree } from './texts.ts';

/** What members see after signing in. The app registers some of these texts earlier, for the sign-in screen. */
export const memberTexts = {
  screens: {
    ...claimsTexts,
    ...clinicalReviewsTexts,
    ...contactInformationTexts,
    ...contactUsTexts,
    ...coverageTexts,
    ...currentProviderTexts,
    ...drugsTexts,
    ...findCareTexts,
    ...healthHistoryTexts,
    ...homeTexts,
    ...liveChatTexts,
    ...medicineCabinetTexts,
    ...messagesTexts,
    ...pharmacyTexts,
    ...planTexts,
    ...priorAuthTexts,
    ...programsTexts,
    ...providerChangeTexts,
    ...providerSearchTexts,
    ...sessionTexts,
    ...settingsTexts,
    ...spendingTexts,
    ...transportationTexts,
  },
  components: {
    ...badgeComponentTexts,
    ...claimsComponentTexts,
    ...drugsComponentTexts,
    ...filtersComponentTexts,
    ...findCareComponentTexts,
    ...generalComponentTexts,
    ...glossaryComponentTexts,
    ...mapsComponentTexts,
    ...messagesComponentTexts,
    ...pharmacyRecordsComponentTexts,
    ...pharmacySearchComponentTexts,
    ...planComponentTexts,
    ...priorAuthComponentTexts,
    ...settingsComponentTexts,
  },
  common: commonTexts,
  controls: controlTexts,
} satisfies TextTree;

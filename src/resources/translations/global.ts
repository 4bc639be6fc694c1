import { claimsGlobalTexts } from './global/claims.ts';
import { coverageGlobalTexts } from './global/coverage.ts';
import { feedbackGlobalTexts } from './global/feedback.ts';
import { findCareGlobalTexts } from './global/findCare.ts';
import { healthHistoryGlobalTexts } from './global/healthHistory.ts';
import { idCardsGlobalTexts } from './global/idCards.ts';
import { globalTextsInUse } from './global/inUse.ts';
import { messagesGlobalTexts } from './global/messages.ts';
import { pharmacyGlobalTexts } from './global/pharmacy.ts';
import { primaryCareGlobalTexts } from './global/primaryCare.ts';
import { primaryCareChangeGlobalTexts } from './global/primaryCareChange.ts';
import { priorAuthGlobalTexts } from './global/priorAuth.ts';
import { registrationGlobalTexts } from './global/registration.ts';
import { settingsGlobalTexts } from './global/settings.ts';
import { signInGlobalTexts } from './global/signIn.ts';
import { spendingGlobalTexts } from './global/spending.ts';
import { transportationGlobalTexts } from './global/transportation.ts';
import type { TextTree } from './texts';

/**
 * General strings for all features, in one flat group. Screens only use `globalTextsInUse`, so the app
 * registers just those. To use another string, move it there.
 */
export const globalTexts = {
  ...globalTextsInUse,
  ...signInGlobalTexts,
  ...registrationGlobalTexts,
  ...feedbackGlobalTexts,
  ...coverageGlobalTexts,
  ...spendingGlobalTexts,
  ...claimsGlobalTexts,
  ...priorAuthGlobalTexts,
  ...pharmacyGlobalTexts,
  ...idCardsGlobalTexts,
  ...settingsGlobalTexts,
  ...messagesGlobalTexts,
  ...primaryCareGlobalTexts,
  ...primaryCareChangeGlobalTexts,
  ...findCareGlobalTexts,
  ...transportationGlobalTexts,
  ...healthHistoryGlobalTexts,
} satisfies TextTree;

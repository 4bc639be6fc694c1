import { claimsGlobalTexts } from './global/claims';
import { coverageGlobalTexts } from './global/coverage';
import { feedbackGlobalTexts } from './global/feedback';
import { findCareGlobalTexts } from './global/findCare';
import { healthHistoryGlobalTexts } from './global/healthHistory';
import { idCardsGlobalTexts } from './global/idCards';
import { globalTextsInUse } from './global/inUse';
import { messagesGlobalTexts } from './global/messages';
import { pharmacyGlobalTexts } from './global/pharmacy';
import { primaryCareGlobalTexts } from './global/primaryCare';
import { primaryCareChangeGlobalTexts } from './global/primaryCareChange';
import { priorAuthGlobalTexts } from './global/priorAuth';
import { registrationGlobalTexts } from './global/registration';
import { settingsGlobalTexts } from './global/settings';
import { signInGlobalTexts } from './global/signIn';
import { spendingGlobalTexts } from './global/spending';
import { transportationGlobalTexts } from './global/transportation';
import type { TextTree } from './texts';

/**
 * The general texts of every area in one flat group. Screens read only `globalTextsInUse`, so the application
 * registers those alone. A screen that needs another one moves it there.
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

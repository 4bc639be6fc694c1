import { oncePerSession } from '@core/session/sagaScopes';
import { pharmacySagas } from '@features/pharmacy/sagas';
import { priorAuthReferralsSagas } from '@features/priorauth/sagas';
import { userSagas } from '@features/session/sagas';

import type { AppStore } from './store';

/**
 * Starts the sagas that only a signed-in member needs. They load with the tab navigator, which renders everything
 * that dispatches their actions.
 */
export function runMemberSagas(store: AppStore): void {
  for (const saga of [pharmacySagas, priorAuthReferralsSagas, userSagas]) store.runSaga(oncePerSession, saga);
}

import { oncePerSession } from '@core/session/sagaScopes';
import { pharmacySagas } from '@features/pharmacy/sagas';

import type { AppStore } from './store';

/**
 * Starts the sagas that are too large for start-up code. They load with the tab navigator, which renders everything
 * that dispatches their actions.
 */
export const runMemberSagas = (store: AppStore): void => void store.runSaga(oncePerSession, pharmacySagas);

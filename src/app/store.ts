import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, call } from 'redux-saga/effects';

import { baseResourcesApi } from '@core/api/baseResourcesApi';
import { generationsMiddleware } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';
import { appSlice } from '@core/store/appSlice';
import { baseSlice } from '@core/store/baseSlice';
import { feedbackSlice } from '@core/store/feedbackSlice';
import { holdStore } from '@core/store/holder';
import { logout, userSlice, type UserSliceState } from '@core/store/userSlice';
import { claimsApi } from '@features/claims/api';
import { claimsSlice } from '@features/claims/slice';
import { pharmacySagas, pharmacySlice } from '@features/pharmacy/public';
import { spendingApi } from '@features/plan/spending/api';
import { spendingSlice } from '@features/plan/spending/slice';
import { priorAuthReferralsSagas, priorAuthReferralsSlice } from '@features/priorauth/public';
import { homeApi, userApi, userSagas } from '@features/session/public';
import { debugClient } from '@platform/debugClient';

/** Every cache of server answers. An area that brings one adds it here. */
export const rtkQueryApis = [baseResourcesApi, claimsApi, homeApi, spendingApi, userApi] as const;
export const rtkQueryMiddlewares = rtkQueryApis.map(({ middleware }) => middleware);

/** Looking through thousands of cached records at each action makes development slow. */
const cachePaths = rtkQueryApis.map(({ reducerPath }) => reducerPath);

const userReducer = (state: UserSliceState | undefined, action: UnknownAction) =>
  userSlice.reducer(logout.match(action) ? undefined : state, action);

export const rootReducer = {
  app: appSlice.reducer,
  base: baseSlice.reducer,
  claims: claimsSlice.reducer,
  feedback: feedbackSlice.reducer,
  pharmacy: pharmacySlice.reducer,
  priorAuthReferrals: priorAuthReferralsSlice.reducer,
  spending: spendingSlice.reducer,
  user: userReducer,
  [baseResourcesApi.reducerPath]: baseResourcesApi.reducer,
  [claimsApi.reducerPath]: claimsApi.reducer,
  [homeApi.reducerPath]: homeApi.reducer,
  [spendingApi.reducerPath]: spendingApi.reducer,
  [userApi.reducerPath]: userApi.reducer,
};

function* rootSaga(): Generator {
  yield all([call(userSagas), call(pharmacySagas), call(priorAuthReferralsSagas)]);
}

export function createStore() {
  const workflows = createSagaMiddleware({ sagaMonitor: debugClient?.sagaMonitor });
  const made = configureStore({
    reducer: combineReducers(rootReducer),
    middleware: (defaults) =>
      defaults({
        immutableCheck: { ignoredPaths: cachePaths },
        serializableCheck: { ignoredPaths: cachePaths },
      })
        .prepend(generationsMiddleware)
        .concat(workflows, ...rtkQueryMiddlewares),
    enhancers: (defaults) => (debugClient ? defaults().concat(debugClient.enhancer) : defaults()),
  });
  holdStore(made);
  workflows.run(rootSaga);
  return made;
}

export const store = createStore();

/** A plan switch ends no session: a sign-out that is under way must not lose what it waits for. */
const outlivesPlan = new Set<unknown>([baseResourcesApi, userApi]);

for (const api of rtkQueryApis) {
  if (!outlivesPlan.has(api)) registerMemberData(() => store.dispatch(api.util.resetApiState()));
}

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

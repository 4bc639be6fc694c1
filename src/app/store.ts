import {
  combineReducers,
  configureStore,
  isAnyOf,
  type Middleware,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { baseResourcesApi } from '@core/api/baseResourcesApi';
import { changesPlan, generationsMiddleware } from '@core/session/generations';
import { registerCache } from '@core/session/memberData';
import { appSlice } from '@core/store/appSlice';
import { baseSlice } from '@core/store/baseSlice';
import { feedbackSlice } from '@core/store/feedbackSlice';
import { dispatchAction, setStoreRef } from '@core/store/storeRef';
import { logout, logOutSuccess, userSlice } from '@core/store/userSlice';
import { userApi } from '@features/session/store';
import { debugClient } from '@platform/debugClient';

import * as storeParts from './storeParts';

type Part = (typeof storeParts)[keyof typeof storeParts];
type AreaReducers = { [Each in Part as Each['reducerPath']]: Each['reducer'] };

const parts: Part[] = Object.values(storeParts);
const areaApis = parts.filter((part) => 'util' in part);

/** These survive a plan switch: a sign-out in progress must not lose the request that it waits for. */
const sessionApis = [baseResourcesApi, userApi] as const;

export const rtkQueryApis = [...sessionApis, ...areaApis];
export const rtkQueryMiddlewares = rtkQueryApis.map(({ middleware }) => middleware as Middleware);

const resetOn =
  <State>(matches: (action: UnknownAction) => boolean, reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(matches(action) ? undefined : state, action);

/** During a sign-out, the member sees the areas' screens until the server has responded. */
const clearsAreas = isAnyOf(logOutSuccess, changesPlan);

const areaReducers = Object.fromEntries(
  parts.map((part) => [
    part.reducerPath,
    'util' in part ? part.reducer : resetOn(clearsAreas, part.reducer as Reducer),
  ]),
) as AreaReducers;

registerCache(() => areaApis.forEach(({ util }) => dispatchAction(util.resetApiState())));

export const rootReducer = {
  app: appSlice.reducer,
  base: baseSlice.reducer,
  feedback: feedbackSlice.reducer,
  user: resetOn(logout.match, userSlice.reducer),
  [baseResourcesApi.reducerPath]: baseResourcesApi.reducer,
  [userApi.reducerPath]: userApi.reducer,
  ...areaReducers,
};

/** The development checks would walk thousands of cached records on every action. */
const skipCaches = {
  ignoredPaths: [...rtkQueryApis, storeParts.pharmacySlice, storeParts.priorAuthReferralsSlice].map(
    ({ reducerPath }) => reducerPath,
  ),
};

/** Tests turn `autoBatch` off: a batch waits for an animation frame, which may come after the test has ended. */
export function createStore({ autoBatch = true } = {}) {
  const sagaMiddleware = createSagaMiddleware({ sagaMonitor: debugClient?.sagaMonitor });
  const created = configureStore({
    reducer: combineReducers(rootReducer),
    middleware: (defaults) =>
      defaults({ immutableCheck: skipCaches, serializableCheck: skipCaches })
        .prepend(generationsMiddleware)
        .concat(sagaMiddleware, ...rtkQueryMiddlewares),
    enhancers: (defaults) => defaults({ autoBatch }).concat(debugClient ? [debugClient.enhancer] : []),
    devTools: __DEV__,
  });
  setStoreRef(created);
  return Object.assign(created, { runSaga: sagaMiddleware.run });
}

export const store = createStore();

export type AppStore = typeof store;
export type RootState = ReturnType<AppStore['getState']>;
export type AppDispatch = AppStore['dispatch'];

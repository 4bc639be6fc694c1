import type { Action } from '@reduxjs/toolkit';
import { call, race, take } from 'redux-saga/effects';

import { trackErrorEvent } from '../analytics/analytics';
import { logOutSuccess, resetSliceForPlanSelection, setUserResources } from '../store/userSlice';

type Handler<A extends Action> = (action: A) => Generator;

const abandonedOn = (endings: string[]) =>
  function wrap<A extends Action>(handler: Handler<A>) {
    return function* abandonable(action: A) {
      try {
        yield race([call(handler, action), take(endings)]);
      } catch (error) {
        // One workflow that fails must not take the watchers of all the others with it.
        yield call(trackErrorEvent, error);
      }
    };
  };

/** A watcher gives its handler through one of these, so that no outcome reaches the next member or plan. */
export const untilSignOut = abandonedOn([logOutSuccess.type]);
export const untilPlanChange = abandonedOn([
  logOutSuccess.type,
  resetSliceForPlanSelection.type,
  setUserResources.type,
]);

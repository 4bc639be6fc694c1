import type { Action } from '@reduxjs/toolkit';
import { call, race, take } from 'redux-saga/effects';

import { logOutSuccess, resetSliceForPlanSelection, setUserResources } from '../store/userSlice';

type Handler<A extends Action> = (action: A) => Generator;

const abandonedOn = (endings: string[]) =>
  function wrap<A extends Action>(handler: Handler<A>) {
    return function* abandonable(action: A) {
      yield race([call(handler, action), take(endings)]);
    };
  };

/** A watcher gives its handler through one of these, so that no outcome reaches the next member or plan. */
export const untilSignOut = abandonedOn([logOutSuccess.type]);
export const untilPlanChange = abandonedOn([
  logOutSuccess.type,
  resetSliceForPlanSelection.type,
  setUserResources.type,
]);

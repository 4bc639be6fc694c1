import { isAnyOf, type Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { call, cancel, fork, race, take } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { logOutSuccess } from '@core/store/userSlice';

import { changesPlan, endsSignIn } from './generations';

type Handler<A extends Action> = (action: A) => Generator;

const cancelOn = (isEnd: (action: Action) => boolean) =>
  function wrap<A extends Action>(handler: Handler<A>) {
    return function* cancellable(action: A) {
      try {
        yield race([call(handler, action), take(isEnd)]);
      } catch (error) {
        // An uncaught error would cancel the root saga and all other watchers.
        yield call(trackErrorEvent, error);
      }
    };
  };

/** Wrap saga handlers in one of these, so stale results never reach the next member or plan. */
export const untilSignOut = cancelOn(endsSignIn);
export const untilPlanChange = cancelOn(isAnyOf(endsSignIn, changesPlan));

/** Runs a root saga and restarts it at sign-out, because its watchers keep the last action that they took. */
export function* oncePerSession(saga: () => Generator): Generator {
  while (true) {
    const task = (yield fork(saga)) as Task;
    yield take(logOutSuccess.type);
    yield cancel(task);
  }
}

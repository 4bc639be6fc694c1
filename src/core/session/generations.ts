import { isAnyOf, type Middleware } from '@reduxjs/toolkit';

import { updateUserIsIdle } from '@core/store/appSlice';
import {
  homeError,
  logout,
  logOutSuccess,
  loginCancelled,
  loginError,
  resetSliceForPlanSelection,
  setUserResources,
  updateSelectedPlan,
} from '@core/store/userSlice';

/** An idle member sees the sign-in screen at once, before the server has ended the session. */
export const endsSignIn = isAnyOf(
  updateUserIsIdle,
  logOutSuccess,
  logout,
  loginError,
  loginCancelled,
  homeError,
);

/** The steps of a plan switch. Anything loaded before the last one still belongs to the previous plan. */
export const changesPlan = isAnyOf(updateSelectedPlan, resetSliceForPlanSelection, setUserResources);

/**
 * Generation counters for the sign-in and the selected plan. A response is stale, and is dropped, if the
 * counter changed since its request was sent. Tokens use the sign-in counter, because a plan switch doesn't
 * end the session; member data uses the plan counter.
 */
const generations = { signIn: 0, plan: 0 };

export const generationsMiddleware: Middleware = () => (next) => (action) => {
  if (endsSignIn(action)) {
    generations.signIn += 1;
    generations.plan += 1;
  } else if (changesPlan(action)) {
    generations.plan += 1;
  }
  return next(action);
};

const createGuard = (which: keyof typeof generations) => () => {
  const initial = generations[which];
  return () => generations[which] === initial;
};

/** Call when a request starts; the returned function reports whether its response is still current. */
export const createSignInGuard = createGuard('signIn');
export const createPlanGuard = createGuard('plan');

import { isAnyOf, type Middleware } from '@reduxjs/toolkit';

import { updateUserIsIdle } from '../store/appSlice';
import {
  homeError,
  logout,
  logOutSuccess,
  loginCancelled,
  loginError,
  setUserResources,
  updateSelectedPlan,
} from '../store/userSlice';

/**
 * Generation counters for the sign-in and the selected plan. A response is stale, and is dropped, if the
 * counter changed since its request was sent. Tokens use the sign-in counter, because a plan switch doesn't
 * end the session; member data uses the plan counter.
 */
const generations = { signIn: 0, plan: 0 };

/** An idle member sees the sign-in screen at once, before the server has ended the session. */
const endsSignIn = isAnyOf(updateUserIsIdle, logOutSuccess, logout, loginError, loginCancelled, homeError);
const changesPlan = isAnyOf(updateSelectedPlan, setUserResources);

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

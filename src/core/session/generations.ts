import { isAnyOf, type Middleware } from '@reduxjs/toolkit';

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
 * Every sign-in has a number, and so has every plan that is shown. An answer that comes back under another
 * number than it was asked under belongs to somebody who has left: it is dropped. Tokens go by the sign-in,
 * since a plan switch ends no session; member data go by the plan.
 */
const numbers = { signIn: 0, plan: 0 };

const endsSignIn = isAnyOf(logOutSuccess, logout, loginError, loginCancelled, homeError);
const changesPlan = isAnyOf(updateSelectedPlan, setUserResources);

export const generationsMiddleware: Middleware = () => (next) => (action) => {
  if (endsSignIn(action)) {
    numbers.signIn += 1;
    numbers.plan += 1;
  } else if (changesPlan(action)) {
    numbers.plan += 1;
  }
  return next(action);
};

const holds = (which: keyof typeof numbers) => () => {
  const asked = numbers[which];
  return () => numbers[which] === asked;
};

/** Call it when a request starts; what it returns says later whether the answer still has an owner. */
export const withinSignIn = holds('signIn');
export const withinPlan = holds('plan');

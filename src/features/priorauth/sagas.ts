import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, takeLatest } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData } from '@core/api/httpClient';
import { untilPlanChange } from '@core/session/sagaScopes';

import {
  getPriorAuthReferrals,
  getPriorAuthReferralsError,
  getPriorAuthReferralsSuccess,
  type PriorAuthReferral,
} from './slice';

export function* handleGetPriorAuthReferrals({
  payload,
}: PayloadAction<{ priorAuthReferralsUrl: string }>): Generator {
  try {
    const response = (yield call(getAPIResponseData, { url: payload.priorAuthReferralsUrl })) as
      { preAuthReferrals?: PriorAuthReferral[] } | undefined;
    yield put(
      response ? getPriorAuthReferralsSuccess(response.preAuthReferrals ?? []) : getPriorAuthReferralsError(),
    );
  } catch (error) {
    yield put(getPriorAuthReferralsError());
    yield call(trackErrorEvent, error);
  }
}

export function* priorAuthReferralsSagas(): Generator {
  yield takeLatest(getPriorAuthReferrals, untilPlanChange(handleGetPriorAuthReferrals));
}

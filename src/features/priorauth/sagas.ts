import type { Action } from '@reduxjs/toolkit';
import { call, put, takeLatest } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData } from '@core/api/httpClient';
import { isRecord } from '@core/api/normalize';
import { untilPlanChange } from '@core/session/sagaScopes';

import { normalizePriorAuthReferralDetail, normalizePriorAuthReferrals } from './normalize';
import {
  getPriorAuthReferralDetails,
  getPriorAuthReferralDetailsError,
  getPriorAuthReferralDetailsSuccess,
  getPriorAuthReferrals,
  getPriorAuthReferralsError,
  getPriorAuthReferralsSuccess,
} from './slice';

/** An empty body is a failure too, but isn't reported to analytics. */
function* load(url: string, success: (body: object) => Action, failure: Action): Generator {
  try {
    const body: unknown = yield call(getAPIResponseData, { url });
    yield put(isRecord(body) ? success(body) : failure);
  } catch (error) {
    yield put(failure);
    yield call(trackErrorEvent, error);
  }
}

export const handleGetPriorAuthReferrals = ({ payload }: ReturnType<typeof getPriorAuthReferrals>) =>
  load(
    payload.priorAuthReferralsUrl,
    (body) => getPriorAuthReferralsSuccess(normalizePriorAuthReferrals(body)),
    getPriorAuthReferralsError(),
  );

export const handleGetPriorAuthReferralDetails = ({
  payload,
}: ReturnType<typeof getPriorAuthReferralDetails>) =>
  load(
    payload.url,
    (body) => getPriorAuthReferralDetailsSuccess({ details: normalizePriorAuthReferralDetail(body) }),
    getPriorAuthReferralDetailsError(),
  );

export function* priorAuthReferralsSagas(): Generator {
  yield takeLatest(getPriorAuthReferrals, untilPlanChange(handleGetPriorAuthReferrals));
  yield takeLatest(getPriorAuthReferralDetails, untilPlanChange(handleGetPriorAuthReferralDetails));
}

import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select, takeLatest } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getAPIResponseData } from '@core/api/httpClient';
import { getUserResource } from '@core/api/resourceSagas';
import { resetMemberData } from '@core/session/memberData';
import { untilPlanChange, untilSignOut } from '@core/session/sagaScopes';
import { homeResourceSelector } from '@core/store/baseSelectors';
import type { HomeResponse, PlanRecord } from '@core/store/member';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import type { ResourceLink } from '@core/store/resources';
import { homeDataFetchCompleteSelector } from '@core/store/userSelectors';
import {
  fetchHomeData,
  fetchHomeDataComplete,
  loginCancelled,
  loginError,
  resetSliceForPlanSelection,
  updateSelectedPlan,
  updateSelectedPlanError,
  updateSelectedPlanSuccess,
} from '@core/store/userSlice';
import { decodeJwtToken } from '@core/utils/text';
import { getPharmacyRxHome } from '@features/pharmacy/store';
import { getPriorAuthReferrals } from '@features/priorauth/store';
import { i18n } from '@resources/i18n';

import { applyHome } from './applyHome';

/** Requests the data the dashboard needs besides the home document. Each request reports its own errors. */
export function* handleFetchHomeData(): Generator {
  try {
    const alreadyRequested = yield select(homeDataFetchCompleteSelector);
    const priorAuth = (yield call(getUserResource, RESOURCE_NAME.PRE_AUTH_REFERRALS)) as ResourceLink | null;
    if (!alreadyRequested && priorAuth) {
      yield put(getPriorAuthReferrals({ priorAuthReferralsUrl: priorAuth.link }));
    }
    yield put(getPharmacyRxHome());
  } catch (error) {
    yield call(trackErrorEvent, error);
  } finally {
    yield put(fetchHomeDataComplete());
  }
}

/** Loads and stores a home document; throws if it can't be used. */
export function* handleGetHome(resource?: ResourceLink): Generator {
  const home = resource ?? ((yield select(homeResourceSelector)) as ResourceLink | undefined);
  const body = (yield call(getAPIResponseData, { url: home?.link ?? '' })) as HomeResponse | undefined;
  if (!(yield call(applyHome, body))) throw new Error('The home document is invalid.');
}

export function* handleUpdateSelectedPlan({ payload: plan }: PayloadAction<PlanRecord>): Generator {
  yield put(resetSliceForPlanSelection());
  try {
    yield call(handleGetHome, { feature: 'home', link: plan._links?.home?.href });
    yield put(updateSelectedPlanSuccess());
  } catch (error) {
    yield put(updateSelectedPlanError());
    yield call(trackErrorEvent, error);
  } finally {
    // Whether or not the switch succeeded, the caches may hold the other plan's data.
    yield call(resetMemberData);
  }
}

export function* loginErrorSaga(): Generator {
  yield call(AppMonitoringUtils.endSession);
  yield put(loginError({ errorMessage: i18n.t('screens.login.error.somethingWentWrong'), screen: 'login' }));
}

export function* loginCancelledSaga(): Generator {
  yield call(AppMonitoringUtils.endSession);
  yield put(loginCancelled());
}

export function* extractDataFromIdToken(idToken: string): Generator {
  try {
    return decodeJwtToken(idToken);
  } catch (error) {
    yield call(trackErrorEvent, error);
    return undefined;
  }
}

export function* userSagas(): Generator {
  yield takeLatest(fetchHomeData, untilPlanChange(handleFetchHomeData));
  yield takeLatest(updateSelectedPlan, untilSignOut(handleUpdateSelectedPlan));
}

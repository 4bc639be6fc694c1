import { call, put, takeLeading } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData } from '@core/api/httpClient';
import { assembleFeatureLinks } from '@core/api/resourceLinks';
import { getUserResource } from '@core/api/userResource';
import { untilPlanChange } from '@core/session/sagaScopes';
import type { DocumentLinks } from '@core/store/member';
import type { ResourceLink } from '@core/store/resourceLink';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { getPharmacyRxHome, getPharmacyRxHomeError, getPharmacyRxHomeSuccess } from './slice';

const error = 'Unable to retrieve the RX home api';

/** A member with more links than this has benefits run by the pharmacy benefit manager. */
const linksWithoutManager = 3;

export function* handleGetPharmacyRxHome(): Generator {
  const home = (yield call(getUserResource, RESOURCE_NAME.FIND_CARE_RX)) as ResourceLink | null;
  if (!home) {
    yield put(getPharmacyRxHomeError({ error }));
    return;
  }
  try {
    const url = home.link.replaceAll('{', '%7B').replaceAll('}', '%7D');
    const document = (yield call(getAPIResponseData, { url })) as { _links: DocumentLinks };
    const resources = assembleFeatureLinks(document._links).filter(({ link }) => Boolean(link));
    const hasPrime = resources.length > linksWithoutManager;
    yield put(getPharmacyRxHomeSuccess({ resources, hasPrime }));
  } catch (failure) {
    yield put(getPharmacyRxHomeError({ error }));
    yield call(trackErrorEvent, failure);
  }
}

export function* pharmacySagas(): Generator {
  yield takeLeading(getPharmacyRxHome, untilPlanChange(handleGetPharmacyRxHome));
}

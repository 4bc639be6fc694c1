import { call, put } from 'redux-saga/effects';

import { getPublicDocument } from '@core/api/documents';
import { getUserResource } from '@core/api/resourceSagas';
import { RESOURCE_NAME, RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { hasResources, type ResourceLink } from '@core/store/resources';

import { readPharmacyHome, readPrimeSso } from '../responses/home';
import * as actions from '../slice';

import { fail, load, rxLink, type ActionOf, type Saga } from './effects';

/** A member with more links than this has benefits run by the pharmacy benefit manager. */
const linksWithoutManager = 3;

/** A member with single sign-on and exactly this many links in the pharmacy home has no in-app features. */
const linksOfSingleSignOnMember = 4;

/** The single sign-on may be linked in the member's home document instead of the pharmacy home. */
function* getOwnPrimeLink(): Saga<string | undefined> {
  return ((yield call(getUserResource, RX_RESOURCE_NAME.PRIME_SSO)) as ResourceLink | null)?.link;
}

const describeHome = (resources: ResourceLink[], ownPrimeLink?: string) => ({
  resources,
  hasPrime: resources.length > linksWithoutManager,
  isSingleSignOnOnly:
    resources.length === linksOfSingleSignOnMember &&
    (!!ownPrimeLink || hasResources(resources, RX_RESOURCE_NAME.PRIME_SSO)),
});

export function* handleGetPharmacyRxHome(): Saga {
  const ownPrimeLink = yield* getOwnPrimeLink();
  const home = (yield call(getUserResource, RESOURCE_NAME.FIND_CARE_RX)) as ResourceLink | null;
  const loaded = yield* load({
    url: home?.link.replace('{', '%7B').replace('}', '%7D'),
    read: (body) => describeHome(readPharmacyHome(body), ownPrimeLink),
    success: actions.getPharmacyRxHomeSuccess,
    failure: actions.getPharmacyRxHomeError(),
  });
  if (!loaded) return;
  yield put(actions.fetchMedicineCabinet());
  yield put(actions.getClinicalReviews());
  yield put(actions.fetchFavoritePharmacyLocation());
  yield put(actions.fetchMedicineCabinetOpportunities());
  yield put(actions.fetchMedicineCabinetSavings());
}

export function* handleFetchPrimeSso(): Saga {
  yield* load({
    url: (yield* getOwnPrimeLink()) ?? (yield* rxLink(RX_RESOURCE_NAME.PRIME_SSO)),
    read: readPrimeSso,
    success: actions.fetchPrimeSsoSuccess,
    failure: actions.fetchPrimeSsoError(),
  });
}

export function* handleGetHomeDeliveryOrderForm({
  payload: url,
}: ActionOf<typeof actions.getHomeDeliveryOrderForm>): Saga {
  try {
    const filePath = (yield call(
      getPublicDocument,
      url,
      'home-delivery-order-form',
      String(Math.random()),
    )) as string;
    yield put(actions.getHomeDeliveryOrderFormSuccess({ filePath }));
  } catch (error) {
    yield* fail(actions.getHomeDeliveryOrderFormError(), error);
  }
}

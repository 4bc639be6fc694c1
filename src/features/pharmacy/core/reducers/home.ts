import type { PayloadAction } from '@reduxjs/toolkit';

import type { ResourceLink } from '@core/store/resources';

import { update, type ResponseAction, type State } from './caseReducer';

interface PharmacyHome {
  resources: ResourceLink[];
  hasPrime?: boolean;
  isSingleSignOnOnly?: boolean;
}

export const homeReducers = {
  getPharmacyRxHome(state: State) {
    update(state, { resources: [], resourcesLoading: true, resourcesError: false });
  },
  getPharmacyRxHomeSuccess(state: State, { payload }: PayloadAction<{ response: PharmacyHome } | undefined>) {
    state.resourcesLoading = false;
    if (!payload) return;
    const { resources, hasPrime = false, isSingleSignOnOnly = state.isSingleSignOnOnly } = payload.response;
    update(state, { resources, hasPrime: state.hasPrime || hasPrime, isSingleSignOnOnly });
  },
  getPharmacyRxHomeError(state: State) {
    update(state, { resources: [], resourcesLoading: false, resourcesError: true });
  },

  fetchPrimeSso({ primeSso }: State) {
    update(primeSso, { primeSsoLoading: true, primeSsoError: false });
  },
  fetchPrimeSsoSuccess({ primeSso }: State, { payload }: ResponseAction<{ cidmUrl: string }>) {
    update(primeSso, { primeSso: payload.response, primeSsoLoading: false, primeSsoError: false });
  },
  fetchPrimeSsoError({ primeSso }: State) {
    update(primeSso, { primeSsoLoading: false, primeSsoError: true });
  },

  getHomeDeliveryOrderForm({ homeDelivery }: State, { payload }: PayloadAction<string>) {
    update(homeDelivery.orderForm, { rxMailOrderFormUrl: payload, loading: true, error: false });
  },
  getHomeDeliveryOrderFormSuccess({ homeDelivery }: State, { payload }: PayloadAction<{ filePath: string }>) {
    update(homeDelivery.orderForm, { filePath: payload.filePath, loading: false });
  },
  getHomeDeliveryOrderFormError({ homeDelivery }: State) {
    update(homeDelivery.orderForm, { loading: false, error: true });
  },
};

import { createSelector } from '@core/store/createSelector';
import { pharmacyResourcesSelector } from '@core/store/pharmacySelectors';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import { fieldsOf, pharmacyField, type PharmacyRoot } from './fields';

export const pharmacyResourcesLoadingSelector = pharmacyField('resourcesLoading');
export const pharmacyResourcesErrorSelector = pharmacyField('resourcesError');
export const pharmacyRxErrorSelector = pharmacyResourcesErrorSelector;
export const isSingleSignOnOnlySelector = pharmacyField('isSingleSignOnOnly');

export const isPharmacyHomeRequestedSelector = ({ pharmacy }: PharmacyRoot) =>
  pharmacy.resourcesLoading || pharmacy.resourcesError || pharmacy.resources.length > 0;

export const rxSpecialtyPharmacyLinkSelector = (state: PharmacyRoot) =>
  pharmacyResourcesSelector(state).find(({ feature }) => feature === RX_RESOURCE_NAME.RX_SPECIALTY_PHARMACY)
    ?.link ?? null;

const primeField = fieldsOf(({ primeSso }) => primeSso);

export const primeSsoResponseSelector = primeField('primeSso');
export const primeSsoStateSelector = createSelector(
  [primeField('primeSsoError'), primeField('primeSsoLoading')],
  (error, loading) => [error, loading] as const,
);

export const homeDeliveryOrderFormStateSelector = ({ pharmacy }: PharmacyRoot) =>
  pharmacy.homeDelivery.orderForm;

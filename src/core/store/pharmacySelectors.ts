import type { CoreState } from './coreState';
import { createSelector } from './createSelector';

type PharmacyState = Pick<CoreState, 'pharmacy'>;

/** The links of the pharmacy home document, followed by those of the first medication. */
export const pharmacyResourcesSelector = createSelector(
  [
    ({ pharmacy }: PharmacyState) => pharmacy.resources,
    ({ pharmacy }: PharmacyState) => pharmacy.medicationResources,
  ],
  (resources, medicationResources) => [...resources, ...medicationResources],
);

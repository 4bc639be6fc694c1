import type { PharmacySliceState } from '../state';

export interface PharmacyRoot {
  pharmacy: PharmacySliceState;
}

/** Makes selectors for the fields of one part of the state. They return stored values, so they need no memoizing. */
export const fieldsOf =
  <Part>(partOf: (pharmacy: PharmacySliceState) => Part) =>
  <Field extends keyof Part>(field: Field) =>
  ({ pharmacy }: PharmacyRoot): Part[Field] =>
    partOf(pharmacy)[field];

export const pharmacyField = fieldsOf((pharmacy) => pharmacy);
export const cabinetField = fieldsOf(({ api }) => api.medicineCabinet);

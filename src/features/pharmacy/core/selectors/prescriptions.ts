import { createSelector } from '@core/store/createSelector';
import { uniqueBy } from '@core/utils/lists';
import { getHasFilterDiff } from '@ui/filters/filterSet';
import type { MemberOption, StatusOption } from '@ui/filters/model';

import { MEDICINE_CABINET_PAST_MEDICINE, rxStatusTranslationKeys } from '../constants';
import { initialState } from '../state';
import { filterPrescriptions, toPrescriptionRows } from '../transforms/prescriptions';
import type { PrescriptionRow } from '../types/cabinet';

import { medicineCabinetMedicationsSelector } from './cabinet';
import { fieldsOf, pharmacyField, type PharmacyRoot } from './fields';

const { CURRENT, PAST } = MEDICINE_CABINET_PAST_MEDICINE;

/** Depends on the cabinet and the reviews only, so that other changes don't re-render the lists. */
export const medicineCabinetAllMedicationsSelector = createSelector(
  [medicineCabinetMedicationsSelector, pharmacyField('clinicalReviewsList')],
  toPrescriptionRows,
);

const allRows = medicineCabinetAllMedicationsSelector;
const filtersField = fieldsOf(({ prescriptionFilters }) => prescriptionFilters);

export const prescriptionActiveFiltersSelector = filtersField('activeFilters');
export const prescriptionPendingFiltersSelector = filtersField('pendingFilters');

export const showRxFiltersAppliedButtonSelector = (state: PharmacyRoot) =>
  getHasFilterDiff(prescriptionActiveFiltersSelector(state), initialState.prescriptionFilters.activeFilters);

export const filteredPrescriptionsSelector = createSelector(
  [allRows, prescriptionActiveFiltersSelector],
  filterPrescriptions,
);

const flagged = (rowsSelector: (state: PharmacyRoot) => PrescriptionRow[], flag: string) =>
  createSelector([rowsSelector], (rows) => rows.filter(({ pastMedicineFlag }) => pastMedicineFlag === flag));

export const currentPrescriptionsSelector = flagged(allRows, CURRENT);
export const pastPrescriptionsSelector = flagged(allRows, PAST);
export const currentFilteredPrescriptionsSelector = flagged(filteredPrescriptionsSelector, CURRENT);
export const pastFilteredPrescriptionsSelector = flagged(filteredPrescriptionsSelector, PAST);

export const totalCurrentPrescriptionsSelector = (state: PharmacyRoot) =>
  currentPrescriptionsSelector(state).length;
export const totalPastPrescriptionsSelector = (state: PharmacyRoot) =>
  pastPrescriptionsSelector(state).length;

export const allCurrentPrescriptionsNdcSelector = createSelector([currentPrescriptionsSelector], (rows) =>
  rows.flatMap(({ nationalDrugCode }) => nationalDrugCode || []),
);

/** The server isn't consistent in its use of upper and lower case. */
const distinct = (rows: PrescriptionRow[], field: 'prescriberName' | 'rxStatus') =>
  uniqueBy(
    rows.flatMap((row) => row[field] || []),
    (value) => value.toLowerCase(),
  );

export const uniqueRxMembersSelector = createSelector([allRows], (rows): MemberOption[] => [
  ...new Map(rows.map(({ memberInfo }) => [memberInfo.id, memberInfo])).values(),
]);

export const uniqueRxPrescribersSelector = createSelector([allRows], (rows): MemberOption[] =>
  distinct(rows, 'prescriberName').map((name) => ({ id: name, fullName: name })),
);

export const uniqueRxStatusesSelector = createSelector([allRows], (rows): StatusOption[] =>
  distinct(rows, 'rxStatus').map((status) => ({
    status,
    translationKey: rxStatusTranslationKeys[status.toUpperCase()],
  })),
);

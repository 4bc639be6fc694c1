import { createSelector } from '@core/store/createSelector';

import { getPastClaims } from '../transforms/medications';

import { cabinetField, fieldsOf, type PharmacyRoot } from './fields';

export const medicineCabinetMedicationsSelector = cabinetField('medications');
export const medicineCabinetMedicationsLoadingSelector = cabinetField('medicationLoading');
export const medicineCabinetMedicationsErrorSelector = cabinetField('medicationError');

export const medicineCabinetMedicationDetailsSelector = cabinetField('medicationDetails');
export const medicineCabinetMedicationDetailsLoadingSelector = cabinetField('medicationDetailsLoading');
export const medicineCabinetMedicationDetailsErrorSelector = cabinetField('medicationDetailsError');
export const medicineCabinetSelectedMedicationSelector = cabinetField('medicationDetailsSelection');
export const isSpecialtyDrugSelector = (state: PharmacyRoot) =>
  medicineCabinetMedicationDetailsSelector(state)?.specialtyDrug;

export const medicineCabinetDrugInfoSelector = cabinetField('drugInfo');
export const medicineCabinetDrugInfoLoadingSelector = cabinetField('drugInfoLoading');
export const medicineCabinetDrugInfoErrorSelector = cabinetField('drugInfoError');
export const medicineCabinetSelectedDrugInfoSelector = cabinetField('drugInfoSelection');

export const medicationNoteSelector = cabinetField('currentMedicationNote');
export const medicationNoteSuccessSelector = cabinetField('medicationNoteSuccess');
const unsavedNotesSelector = cabinetField('unsavedNotes');
/** Not a lookup by key: V8 would keep the key, a URL with the plan's id, after a sign-out. */
export const unsavedNoteOf = (detailsUrl?: string | null) => (state: PharmacyRoot) =>
  Object.entries(unsavedNotesSelector(state)).find(([url]) => url === detailsUrl)?.[1];
const unsavedNoteOfOpenMedication = (state: PharmacyRoot) =>
  unsavedNoteOf(medicineCabinetSelectedMedicationSelector(state))(state);
export const medCabNoteLoadingSelector = (state: PharmacyRoot) =>
  unsavedNoteOfOpenMedication(state)?.isSaving === true;
export const medCabNoteErrorSelector = (state: PharmacyRoot) =>
  unsavedNoteOfOpenMedication(state)?.isSaving === false;

const historyField = fieldsOf(({ api }) => api.rxHistory);

export const rxHistoryLoadingSelector = historyField('loading');
export const rxHistoryErrorSelector = historyField('error');
export const rxHistorySelectedDrugSelector = historyField('selectedDrug');
export const pastClaimsSelector = createSelector([historyField('rxList')], getPastClaims);

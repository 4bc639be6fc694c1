import type { PayloadAction } from '@reduxjs/toolkit';

import { assembleFeatureLinks } from '@core/store/resources';
import type { FilterSet } from '@ui/filters/model';

import { initialState } from '../state';
import type {
  DrugInfoResponse,
  MedicationDetailsResponse,
  MedicineCabinetResponse,
  RxHistoryResponse,
} from '../types/cabinet';
import type { Link } from '../types/common';
import type { DrugAlternativesResponse } from '../types/drugs';

import { update, type ResponseAction, type State } from './caseReducer';

/** Without filters, each set returns to its own initial value. */
const storeFilters =
  (set: keyof State['prescriptionFilters']) =>
  (state: State, { payload }: PayloadAction<Partial<FilterSet> | undefined>) => {
    state.prescriptionFilters[set] = payload?.activeFilters ?? initialState.prescriptionFilters[set];
  };

export const cabinetReducers = {
  fetchMedicineCabinet({ api }: State) {
    update(api.medicineCabinet, { medicationLoading: true, medicationError: false });
  },
  fetchMedicineCabinetSuccess(state: State, { payload }: ResponseAction<MedicineCabinetResponse>) {
    update(state.api.medicineCabinet, {
      medications: payload.response,
      medicationLoading: false,
      medicationError: false,
    });
    const [medication] = payload.response.flatMap(({ medications }) => medications);
    state.medicationResources = assembleFeatureLinks({ ...medication?._links });
  },
  fetchMedicineCabinetError({ api }: State) {
    update(api.medicineCabinet, { medicationLoading: false, medicationError: true });
  },

  fetchMedicationDetails({ api }: State, { payload }: PayloadAction<{ medicationDetailsUrl?: Link }>) {
    update(api.medicineCabinet, {
      medicationDetailsSelection: payload.medicationDetailsUrl?.href ?? null,
      medicationDetails: null,
      medicationDetailsLoading: true,
      medicationDetailsError: false,
      medicationNoteSuccess: false,
    });
  },
  fetchMedicationDetailsSuccess({ api }: State, { payload }: ResponseAction<MedicationDetailsResponse>) {
    update(api.medicineCabinet, {
      currentMedicationNote: payload.response.notes.at(0) ?? null,
      medicationDetails: payload.response,
      medicationDetailsLoading: false,
      medicationDetailsError: false,
    });
  },
  fetchMedicationDetailsError({ api }: State) {
    update(api.medicineCabinet, {
      medicationDetails: null,
      medicationDetailsLoading: false,
      medicationDetailsError: true,
    });
  },

  fetchMedicationDrugInfo({ api }: State, { payload }: PayloadAction<{ drugInfoUrl?: Link }>) {
    update(api.medicineCabinet, {
      drugInfoSelection: payload.drugInfoUrl?.href ?? null,
      drugInfo: null,
      drugInfoLoading: true,
      drugInfoError: false,
    });
  },
  fetchMedicationDrugInfoSuccess({ api }: State, { payload }: ResponseAction<DrugInfoResponse>) {
    update(api.medicineCabinet, { drugInfo: payload.response, drugInfoLoading: false, drugInfoError: false });
  },
  fetchMedicationDrugInfoError({ api }: State) {
    update(api.medicineCabinet, { drugInfo: null, drugInfoLoading: false, drugInfoError: true });
  },

  getDrugAlternatives({ api }: State, _: PayloadAction<Link>) {
    update(api.medicineCabinet, {
      drugAlternatives: null,
      drugAlternativesLoading: true,
      drugAlternativesError: false,
    });
  },
  getDrugAlternativesSuccess({ api }: State, { payload }: PayloadAction<DrugAlternativesResponse>) {
    update(api.medicineCabinet, {
      drugAlternatives: payload,
      drugAlternativesLoading: false,
      drugAlternativesError: false,
    });
  },
  getDrugAlternativesError({ api }: State) {
    update(api.medicineCabinet, {
      drugAlternatives: null,
      drugAlternativesLoading: false,
      drugAlternativesError: true,
    });
  },

  getRxHistory({ api }: State, { payload }: PayloadAction<{ rxHistoryUrl: string }>) {
    api.rxHistory = { selectedDrug: payload.rxHistoryUrl, rxList: null, loading: true, error: false };
  },
  getRxHistorySuccess({ api }: State, { payload }: ResponseAction<RxHistoryResponse>) {
    update(api.rxHistory, { rxList: payload.response, loading: false, error: false });
  },
  getRxHistoryError({ api }: State) {
    update(api.rxHistory, { rxList: null, loading: false, error: true });
  },

  setActiveRxFilters: storeFilters('activeFilters'),
  setPendingRxFilters: storeFilters('pendingFilters'),
};

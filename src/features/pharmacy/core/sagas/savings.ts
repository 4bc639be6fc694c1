import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import { readMemberSavings, readProductIds, readSavingsSummaries } from '../responses/savings';
import * as actions from '../slice';
import { strippedNationalDrugCode } from '../transforms/drugCodes';

import { load, rxLink, type ActionOf, type Saga } from './effects';

const defaultQuantity = 30;
const daysSupply = 30;

export function* handleMedicineCabinetOpportunities(): Saga {
  yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_OPPORTUNITIES),
    read: readMemberSavings,
    success: actions.fetchMedicineCabinetOpportunitiesSuccess,
    failure: actions.fetchMedicineCabinetOpportunitiesError(),
  });
}

export function* handleMedicineCabinetSavings(): Saga {
  yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_SAVINGS),
    read: readSavingsSummaries,
    success: actions.fetchMedicineCabinetSavingsSuccess,
    failure: actions.fetchMedicineCabinetSavingsError(),
  });
}

export function* handleFetchMedicineCabinetId({
  payload,
}: ActionOf<typeof actions.fetchMedicineCabinetId>): Saga {
  yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_ID),
    params: { ndcs: [...new Set(payload.ndcs)].join(',') },
    read: readProductIds,
    success: actions.fetchMedicineCabinetIdSuccess,
    failure: actions.fetchMedicineCabinetIdError(),
  });
}

export function* handleFetchMedicineCabinetRecommendations({
  payload: { ncpdp, ndc, quantity = defaultQuantity },
}: ActionOf<typeof actions.fetchMedicineCabinetRecommendations>): Saga {
  yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_RECOMMENDATIONS),
    params: { ncpdps: ncpdp, ndc: strippedNationalDrugCode(ndc), quantity, daysSupply },
    read: readMemberSavings,
    success: actions.fetchMedicineCabinetRecommendationsSuccess,
    failure: actions.fetchMedicineCabinetRecommendationsError(),
  });
}

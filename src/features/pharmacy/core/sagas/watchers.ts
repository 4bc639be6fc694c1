import type { Action } from '@reduxjs/toolkit';
import { takeEvery, takeLatest, takeLeading } from 'redux-saga/effects';

import { untilPlanChange } from '@core/session/sagaScopes';

import * as actions from '../slice';

import * as cabinet from './cabinet';
import * as drugs from './drugs';
import type { Saga } from './effects';
import * as favorite from './favorite';
import * as home from './home';
import * as notes from './notes';
import * as locator from './pharmacySearch';
import * as prices from './prices';
import * as reminders from './reminders';
import * as reviews from './reviews';
import * as savings from './savings';

interface Trigger<A extends Action = Action> {
  match: (action: Action) => action is A;
}

interface Rule {
  matches: (action: Action) => boolean;
  handle?: (action: Action) => Saga;
}

const on = <A extends Action>({ match }: Trigger<A>, handle: (action: A) => Saga): Rule => ({
  matches: match,
  handle: handle as Rule['handle'],
});

/** Cancels the run of its group without starting another. */
const stopOn = (matches: Rule['matches']): Rule => ({ matches });

/** The rules of one call write the same state, so a trigger of any of them cancels the run in progress. */
function latest(...rules: Rule[]) {
  const ruleFor = (action: Action) => rules.find(({ matches }) => matches(action));
  return takeLatest(
    (action: Action) => Boolean(ruleFor(action)),
    untilPlanChange(function* run(action): Saga {
      const handle = ruleFor(action)?.handle;
      if (handle) yield* handle(action);
    }),
  );
}

const resetsSearchScreen = (action: Action) =>
  actions.searchScreenFocus.match(action) && Boolean(action.payload?.reset);

export function* pharmacySagas(): Generator {
  yield takeLeading(actions.getPharmacyRxHome, untilPlanChange(home.handleGetPharmacyRxHome));
  yield latest(on(actions.fetchPrimeSso, home.handleFetchPrimeSso));
  yield latest(on(actions.getHomeDeliveryOrderForm, home.handleGetHomeDeliveryOrderForm));

  yield latest(
    on(actions.getDrugSearchResults, drugs.handleDrugSearch),
    stopOn(actions.resetDrugSearch.match),
    stopOn(resetsSearchScreen),
  );
  yield latest(on(actions.getDrugDetails, drugs.handleGetDrugDetails), stopOn(resetsSearchScreen));
  yield latest(on(actions.updatePreviouslyViewedNdcs, drugs.handleGetPreviousDrugDetails));
  yield latest(on(actions.getDrugAlternatives, drugs.handleFetchDrugAlternatives));

  yield latest(
    on(actions.runPharmacySearch, locator.handleRunPharmacySearch),
    on(actions.runPharmacySearchWithCurrentLocation, locator.handleRunPharmacySearchWithCurrentLocation),
    on(actions.runPharmacySearchWithLocationId, locator.handleRunPharmacySearchWithLocationId),
    on(actions.runPharmacySearchWithMapLocation, locator.handleRunPharmacySearchWithMapLocation),
    on(actions.loadPharmacySearchNextPage, locator.handleLoadPharmacySearchNextPage),
    on(actions.runDrugPriceSearchWithSearchTerm, prices.handleRunDrugPriceSearch),
    on(actions.runDrugPriceSearchWithCurrentLocation, prices.handleRunDrugPriceSearch),
    on(actions.runDrugPriceSearchWithMapLocation, prices.handleRunDrugPriceSearchWithMapLocation),
    on(actions.runDrugPriceSearchWithNewQuantity, prices.handleRunDrugPriceSearchWithNewQuantity),
    on(actions.loadDrugPriceSearchNextPage, prices.handleLoadDrugPriceSearchNextPage),
    stopOn(actions.clearPharmacySearch.match),
    stopOn(resetsSearchScreen),
  );
  yield latest(on(actions.pharmacyDetailScreenFocused, locator.handlePharmacyDetailScreenFocused));

  yield latest(on(actions.fetchFavoritePharmacyLocation, favorite.handleFetchFavoritePharmacyLocation));
  yield takeLeading(
    [actions.setFavoritePharmacy, actions.removeFavoritePharmacy],
    untilPlanChange(favorite.handleChangeFavoritePharmacy),
  );
  yield latest(
    on(actions.getFavoritePharmacyDrugDetails, favorite.handleGetFavoritePharmacyDrugDetails),
    stopOn(actions.setFavoritePharmacy.match),
  );

  yield latest(on(actions.fetchMedicineCabinet, cabinet.handleFetchMedicineCabinet));
  yield latest(on(actions.fetchMedicationDetails, cabinet.handleMedicationDetails));
  yield latest(on(actions.fetchMedicationDrugInfo, cabinet.handleGetDrugInfo));
  yield latest(on(actions.getRxHistory, cabinet.handleGetRxHistory));

  yield takeEvery(actions.createMedicationNote, untilPlanChange(notes.handleCreateMedicationNote));
  yield takeEvery(actions.updateMedicationNote, untilPlanChange(notes.handleUpdateMedicationNote));
  yield takeEvery(actions.deleteMedicationNote, untilPlanChange(notes.handleDeleteMedicationNote));

  yield takeEvery(
    actions.updateMedicationReminderStatus,
    untilPlanChange(reminders.handleUpdateMedicationReminderStatus),
  );
  yield latest(
    on(actions.fetchMedicationReminders, reminders.handleFetchMedicationReminders),
    on(actions.updateMedicationReminderStatusSuccess, reminders.handleFetchMedicationReminders),
  );

  yield latest(on(actions.getClinicalReviews, reviews.handleGetClinicalReviews));
  yield latest(on(actions.fetchClinicalReviewDocumentSearch, reviews.handleFetchDocument));

  yield latest(on(actions.fetchMedicineCabinetOpportunities, savings.handleMedicineCabinetOpportunities));
  yield latest(on(actions.fetchMedicineCabinetSavings, savings.handleMedicineCabinetSavings));
  yield latest(on(actions.fetchMedicineCabinetId, savings.handleFetchMedicineCabinetId));
  yield latest(
    on(actions.fetchMedicineCabinetRecommendations, savings.handleFetchMedicineCabinetRecommendations),
  );
}

import type { Action } from '@reduxjs/toolkit';

import { readMedicineCabinet, readReminders } from '../responses/cabinet';
import { readDrugAlternatives } from '../responses/drugs';
import { readMemberSavings } from '../responses/savings';
import * as actions from '../slice';
import { initialState } from '../state';

import {
  drugAlternativesSelector,
  drugSearchRecentSearchesSelector,
  previouslyViewedNdcsSelector,
} from './drugSearch';
import {
  filteredPrescriptionsSelector,
  medicineCabinetAllMedicationsSelector,
  showRxFiltersAppliedButtonSelector,
  uniqueRxMembersSelector,
  uniqueRxStatusesSelector,
} from './prescriptions';
import {
  processedMedicineCabinetActiveRemindersSelector,
  processedMedicineCabinetRemindersSelector,
} from './reminders';
import { recentClinicalReviewsSelector } from './reviews';
import { opportunitiesSavingsSelector } from './savings';

const { reducer } = actions.pharmacySlice;
const stateAfter = (...dispatched: Action[]) => ({ pharmacy: dispatched.reduce(reducer, initialState) });

const reviews = (...clinicalReviewsList: typeof initialState.clinicalReviewsList) =>
  actions.getClinicalReviewsSuccess({ clinicalReviewsByMember: [], clinicalReviewsList });

describe('prescriptions', () => {
  const filled = (date: string) => ({ drugFillDate: date, lastFillDetails: { lastRefillDate: date } });
  const shared = {
    drugName: 'Zolix',
    nationalDrugCode: '1',
    rxStatus: 'Overdue Refill',
    prescriberName: 'Dr. Lee',
  };
  const cabinet = actions.fetchMedicineCabinetSuccess({
    response: readMedicineCabinet([
      { mid: 1, firstName: 'No', lastName: 'Medications', medications: null },
      {
        mid: '2',
        firstName: 'Ana',
        lastName: 'Ruiz',
        medications: [
          { ...shared, ...filled('2025-01-01'), nextRefillDate: '2025-02-01' },
          { drugName: null },
          null,
        ],
      },
      {
        mid: 3,
        firstName: 'Ben',
        lastName: 'Ruiz',
        medications: [
          { ...shared, rxStatus: 'overdue refill', ...filled('2025-03-01'), nextRefillDate: 'soon' },
          {
            drugName: 'amox',
            rxStatus: 'No Action Needed',
            ...filled('2025-02-01'),
            nextRefillDate: '2025-04-01',
          },
        ],
      },
    ]),
  });
  const review = reviews({
    mid: 2,
    dateOfBirth: '1980-05-05',
    statusCode: 'Expiring',
    drug: [{ nationalDrugCode: '1', paEffectuationThruDate: '2025-06-30' }],
  });

  it('builds a row for every medication, newest fill first, with the review of its own member', () => {
    const state = stateAfter(cabinet, review);
    expect(medicineCabinetAllMedicationsSelector(state)).toMatchObject([
      { member: 'Ben Ruiz', drugName: 'Zolix', refillDate: 'N/A', clinicalReviewStatus: null },
      { drugName: 'amox', refillDate: 'N/A', refillStatus: undefined },
      {
        member: 'Ana Ruiz',
        refillDate: 'Feb 1, 2025',
        refillStatus: { variant: 'danger' },
        clinicalReviewStatus: 'Expiring',
        effectuationDate: '2025-06-30',
      },
      { drugName: 'Prescription Name Not Available' },
    ]);
    expect(uniqueRxMembersSelector(state)).toMatchObject([
      { id: '3', dateOfBirth: undefined },
      { id: '2', dateOfBirth: '1980-05-05' },
    ]);
    expect(uniqueRxStatusesSelector(state)).toEqual([
      { status: 'overdue refill', translationKey: 'overdueRefill' },
      { status: 'No Action Needed' },
    ]);
  });

  it.each([
    [{ sort: ['fillDate'] }, ['3 Zolix', '3 amox', '2 Zolix', '2 Presc'], false],
    [{ sort: ['aToZ'] }, ['3 amox', '2 Zolix', '3 Zolix', '2 Presc'], true],
    [{ sort: ['nextRefillDate'] }, ['2 Presc', '3 amox', '2 Zolix', '3 Zolix'], true],
    [{ member: ['3'], prescriber: ['Dr. Lee'] }, ['3 Zolix'], true],
    [{ sort: ['fillDate'], status: ['Overdue Refill'] }, ['3 Zolix', '2 Zolix'], true],
  ])('applies the filters %j', (activeFilters, expected, isApplied) => {
    const state = stateAfter(cabinet, actions.setActiveRxFilters({ activeFilters }));
    expect(
      filteredPrescriptionsSelector(state).map(({ mid, drugName }) => `${mid} ${drugName.slice(0, 5)}`),
    ).toEqual(expected);
    expect(showRxFiltersAppliedButtonSelector(state)).toBe(isApplied);
  });

  it('keeps the rows when something else in the state changes', () => {
    const before = stateAfter(cabinet);
    const rows = filteredPrescriptionsSelector(before);
    const pharmacy = reducer(
      before.pharmacy,
      actions.createMedicationNoteSuccess({ medication: '/1', note: { noteId: 1, note: 'With food' } }),
    );
    expect(filteredPrescriptionsSelector({ pharmacy })).toBe(rows);
  });
});

it('hides a prescription whose most urgent reminder is dismissed, and a snooze until it ends', () => {
  const response = readReminders(
    [
      [1, 'Rx Expired', 'Dismissed', '2000-01-01'],
      [1, 'Ready for Refill', null, '2000-01-01'],
      [2, 'Ready for Refill', 'Snoozed', '2999-01-01'],
      [3, 'Ready for Refill', 'Snoozed', '2000-01-01'],
    ].map(([medicineClaimId, type, status, triggerDate]) => ({ medicineClaimId, type, status, triggerDate })),
  );
  const state = stateAfter(actions.fetchMedicationRemindersSuccess({ response }));
  expect(processedMedicineCabinetRemindersSelector(state)).toMatchObject([
    { medicineClaimId: 2 },
    { medicineClaimId: 3 },
  ]);
  expect(processedMedicineCabinetActiveRemindersSelector(state)).toMatchObject([{ medicineClaimId: 3 }]);
});

it('counts neither closed reviews nor approvals that have run out as recent', () => {
  const until = (paEffectuationThruDate: string) => [{ paEffectuationThruDate }];
  const state = stateAfter(
    reviews(
      { mid: 1, statusCode: 'Closed' },
      { mid: 2, statusCode: 'Approved', drug: until('2000-01-01') },
      { mid: 3, statusCode: 'Approved', drug: until('2999-01-01') },
      { mid: 4, statusCode: 'Approved' },
      { mid: 5, statusCode: 'Expired', drug: until('2000-01-01') },
    ),
  );
  expect(recentClinicalReviewsSelector(state).map(({ mid }) => mid)).toEqual([3, 4, 5]);
});

it('lists savings by product, but neither a missing amount nor one that saves nothing', () => {
  const saves = (mid: number, memberSavings: unknown) => ({
    mid,
    opportunities: [{ claim: { productId: 7 }, memberSavings }],
  });
  const amounts = ['1200.5', null, 'n/a', 0, -8.75];
  const response = readMemberSavings(amounts.map((amount, index) => saves(index + 1, amount)));
  const state = stateAfter(actions.fetchMedicineCabinetOpportunitiesSuccess({ response }));
  expect(opportunitiesSavingsSelector(state)).toEqual({ 7: [{ mid: '1', memberSavings: '$1,200.50' }] });
});

it("drops one drug's recommendations when another's are requested", () => {
  const request = (ndc: string) => actions.fetchMedicineCabinetRecommendations({ ndc, ncpdp: '' });
  const loaded = [
    request('a'),
    actions.fetchMedicineCabinetRecommendationsSuccess({ response: readMemberSavings([{ mid: 1 }]) }),
  ];
  expect(stateAfter(...loaded, request('a')).pharmacy.rxss.rxssRecommendations.recommendations).toHaveLength(
    1,
  );
  expect(stateAfter(...loaded, request('b')).pharmacy.rxss.rxssRecommendations.recommendations).toEqual([]);
});

it('groups alternatives by type and ascending tier', () => {
  const drugs = ['3', null, '01', '1.5'].map((formularyTier) => ({
    alternativeType: 'Generic',
    formulary: { formularyTier },
  }));
  const state = stateAfter(
    actions.getDrugAlternativesSuccess(readDrugAlternatives({ drugsInNetwork: [{ drugs }] })),
  );
  const tiers = Object.entries(drugAlternativesSelector(state).generic ?? {});
  expect(tiers.map(([tier, { length }]) => [tier, length])).toEqual([
    ['1', 2],
    ['3', 1],
    ['None', 1],
  ]);
});

it('remembers five searches, without moving a repeated one, through a reset and a failure', () => {
  const state = stateAfter(
    ...[...'abcdefd'].map((name) => actions.updateRecentSearches({ name, drugCode: name })),
    actions.searchScreenFocus({ reset: true }),
    actions.getDrugSearchResultsError({ errorMessage: null }),
  );
  expect(drugSearchRecentSearchesSelector(state).map(({ name }) => name)).toEqual([...'fedcb']);
});

it('goes back through the viewed drugs, also if one of them occurs twice, and starts over with each pick', () => {
  const add = (ndc: string) => actions.updatePreviouslyViewedNdcs({ ndc, addOrRemove: 'add' });
  const remove = (ndc: string) => actions.updatePreviouslyViewedNdcs({ ndc, addOrRemove: 'remove' });
  const pick = actions.updateDrugSearchSelection({ name: 'A', drugCode: 'a' });
  const state = stateAfter(add('old'), pick, add('a'), add('b'), add('a'), remove('a'), remove('unlisted'));
  expect(previouslyViewedNdcsSelector(state)).toEqual(['a', 'b']);
});

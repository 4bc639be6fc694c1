import { readReminders } from '../responses/cabinet';
import { readDrugPrices } from '../responses/drugs';
import { readPharmacyLocations } from '../responses/pharmacies';
import { readMemberSavings } from '../responses/savings';
import { useRxFallbackUrl as fallbackUrl } from '../sites';
import type { DrugPriceDetailResponse } from '../types/drugs';

import { formatNationalDrugCode } from './drugCodes';
import { filterMonographDetails, generateCoverageRequirementsMessage } from './drugTexts';
import { getUILocationsFromPharmacyLocationsResponse } from './locations';
import { hasNextRefill } from './medications';
import {
  getMailOrderPriceFromDetailResponse,
  getPriceLocationMap,
  isLocated,
  pharmacyPricesOf,
} from './prices';
import { processMedicationReminders } from './reminders';
import { setSavingsOpportunitiesPriceAndSort, setSavingsRecommendationsPriceAndSort } from './savings';

const pharmacy = (pharmacyId: string, fields?: object) => ({
  pharmacyId,
  geoLocation: { lat: 41, lng: -88 },
  ...fields,
});

describe('locations', () => {
  const aWednesday = new Date(2025, 0, 15, 12);
  beforeEach(() => jest.useFakeTimers({ now: aWednesday }));
  afterEach(() => jest.useRealTimers());

  const locate = (
    pharmacies: unknown[],
    options?: Parameters<typeof getUILocationsFromPharmacyLocationsResponse>[1],
  ) => getUILocationsFromPharmacyLocationsResponse(readPharmacyLocations({ pharmacies }), options);

  it('orders the week, finds today and fixes midnight', () => {
    const hoursOfOperation = [
      { dayOfWeek: 'Wed.', open: true, openingTime: '0:00 AM', closingTime: '0:00 pm' },
      { dayOfWeek: 'monday', open: false },
      { dayOfWeek: 'Holidays' },
      { dayOfWeek: null },
    ];
    const [open, closedToday, unknown] = locate([
      pharmacy('1', { hoursOfOperation }),
      pharmacy('2', { hoursOfOperation: hoursOfOperation.slice(1) }),
      pharmacy('3', { hoursOfOperation: null }),
    ]);
    expect(open.dailyHours).toMatchObject([
      { dayOfWeek: 'Holidays', isCurrentDay: false },
      { dayOfWeek: '', isCurrentDay: false },
      { dayOfWeek: 'MONDAY', isCurrentDay: false, closingTime: null },
      { dayOfWeek: 'WEDNESDAY', isCurrentDay: true, openingTime: '12:00 AM', closingTime: '0:00 pm' },
    ]);
    expect(open.isOpenNow).toBe(true);
    expect(closedToday).toMatchObject({ hasHoursAvailable: true, todaysHours: null, isOpenNow: false });
    expect(unknown).toMatchObject({ hasHoursAvailable: false, dailyHours: [] });
  });

  it('measures distances only from a given point, and to known positions', () => {
    const records = [null, pharmacy('1'), pharmacy('2', { geoLocation: null })];
    expect(locate(records).map(({ distanceInMiles }) => distanceInMiles)).toEqual([undefined, undefined]);
    expect(locate(records, { coordinates: { latitude: 42, longitude: -88 } })[0].distanceInMiles).toBeCloseTo(
      69.1,
      1,
    );
  });
});

it('matches prices by NPI, keeps 0 and leaves mail order off the map', () => {
  const price = (npi: string, yourTotalPay: unknown) => ({
    pharmacyNPI: npi,
    yourTotalPay,
    fhirPharmacy: pharmacy(npi),
  });
  const response = (...pharmacies: unknown[]) => readDrugPrices({ pharmacyDrugPrices: [{ pharmacies }] });
  const days30 = response(price('a', 0), price('b', '12.5'), price('c', 'call'), {
    claimType: 'mailorder',
    yourTotalPay: 9,
  });
  const days90 = response(price('b', 30), price('a', null));
  const located = (body: DrugPriceDetailResponse) => pharmacyPricesOf(body)?.filter(isLocated) ?? [];

  expect(getPriceLocationMap(located(days30), located(days90))).toEqual({
    a: { days30Price: '$0.00', days90Price: 'N/A' },
    b: { days30Price: '$12.50', days90Price: '$30.00' },
    c: { days30Price: 'N/A', days90Price: 'N/A' },
  });
  expect([days30, days90].map(getMailOrderPriceFromDetailResponse)).toEqual(['$9.00', '']);

  // Where few pharmacies sell 90 days at once, their prices for 90 days come pages before those for 30 days.
  const page = (npi: string) => located(response(price(npi, 7)));
  const firstPages = getPriceLocationMap(page('b'), [], getPriceLocationMap(page('a'), page('c')));
  expect(getPriceLocationMap(page('c'), [], firstPages)).toMatchObject({
    b: { days30Price: '$7.00', days90Price: 'N/A' },
    c: { days30Price: '$7.00', days90Price: '$7.00' },
  });
});

it.each([
  ['12345678901', '12345-6789-01'],
  ['12345-6789-01', '12345-6789-01'],
])('formats the drug code %s', (code, expected) => expect(formatNationalDrugCode(code)).toBe(expected));

it.each([
  ['ready for refill', undefined, undefined, true],
  ['Filled', 3, 3, false],
  ['Filled', 3, 0, true],
  ['Filled', 3, undefined, false],
])(
  '"%s" with %s authorized and %s remaining has a next refill: %s',
  (rxStatus, authorizedRefillCount, refillsRemaining, expected) => {
    expect(hasNextRefill({ rxStatus, authorizedRefillCount, refillsRemaining })).toBe(expected);
  },
);

it('keeps the most urgent reminder of each prescription and sorts by urgency, date and name', () => {
  const reminders = readReminders(
    [
      [1, 'Ready for Refill', '2025-01-01', 'less urgent'],
      [2, 'overdue refill', '2025-01-01', 'b'],
      [3, 'Overdue Refill', '2025-01-01', 'a'],
      [4, 'Overdue Refill', '2025-02-01', 'later'],
      [1, 'Rx Expired', '2025-01-01', 'expired'],
      [5, 'Other', '2025-01-01', 'unknown alone'],
      [6, 'Other', '2025-01-01', 'unknown twice'],
      [6, 'Other', '2025-01-02', 'unknown twice'],
    ].map(([medicineClaimId, type, triggerDate, medicineName]) => ({
      medicineClaimId,
      type,
      triggerDate,
      medicineName,
    })),
  );
  expect(processMedicationReminders(reminders).map(({ medicineName }) => medicineName)).toEqual([
    'unknown alone',
    'expired',
    'later',
    'a',
    'b',
  ]);
});

it('returns the date of a reminder as it came, since an update sends it back', () => {
  const triggerDates = ['0001-01-01', '2026-01-01 '];
  const reminders = readReminders(triggerDates.map((triggerDate) => ({ triggerDate })));
  expect(reminders.map(({ triggerDate }) => triggerDate)).toEqual(triggerDates);
});

it('prices the first priced suggestion of each type: a saving of 0 is dropped, a price of 0 stays', () => {
  const amounts = Object.entries({ small: 5, zero: 0, large: '20', missing: null, second: 50 });
  const types: Partial<Record<string, string>> = {
    missing: 'GS',
    large: 'GS',
    second: 'GS',
    unlisted: 'TA',
    small: 'TA',
  };
  const redirectTokens = [
    { type: 'other', token: 'wrong' },
    { type: 'drug-search-comparison-view', token: 'right' },
  ];
  const [{ suggestions, opportunities = [], priceOptions }] = readMemberSavings([
    {
      suggestions: ['unlisted', 'small', 'zero', 'missing', 'large', 'second'].map((suggestionId) => ({
        suggestionId,
        type: types[suggestionId],
      })),
      opportunities: [
        {
          claim: { productId: 7 },
          savingsOptions: amounts.map(([suggestionId, memberSavings]) => ({
            suggestionId,
            memberSavings,
            redirectTokens,
          })),
        },
      ],
      priceOptions: amounts.map(([suggestionId, totalMemberCost]) => ({
        suggestionId,
        prices: [{ totalMemberCost }],
      })),
    },
  ]);
  expect(setSavingsOpportunitiesPriceAndSort(suggestions, '7', opportunities)).toMatchObject([
    { suggestionId: 'large', savingsPrice: 20, redirectToken: 'right' },
    { suggestionId: 'small', savingsPrice: 5 },
  ]);
  expect(
    setSavingsRecommendationsPriceAndSort(suggestions, priceOptions).map(({ savingsPrice }) => savingsPrice),
  ).toEqual([0, 5, 20]);
});

it.each([
  [[true, true, true], 'Quantity Limit, Prior Authorization and Step Therapy'],
  [[false, true, true], 'Prior Authorization and Step Therapy'],
  [[true, false, false], 'Quantity Limit'],
  [[false, false, false], ''],
])('lists the requirements %j', ([limit, priorAuth, stepTherapy], expected) => {
  expect(generateCoverageRequirementsMessage(limit, priorAuth, stepTherapy)).toBe(expected);
});

it('shows the monograph sections that have a key, in their fixed order', () => {
  const sections = filterMonographDetails({ 'yyd-os': {}, unknown: {}, 'coi-os': {} });
  expect(sections.map(({ heading }) => heading)).toEqual(['Interactions', 'How to Use']);
});

it.each([
  ['es', 'HMO', 'QV', 'https://es.velorin-qv.example/rx-drugs/pharmacy/programs-hmo-members'],
  ['en', '', 'QV', 'https://www.velorin-qv.example/rx-drugs/pharmacy/programs-other-members'],
  ['en', 'HMO', 'QZ', 'https://www.velorin-qz.example/rx-drugs/pharmacy/pharmacy-programs'],
])('finds the programs page for %s, "%s" and %s', (language, productType, region, expected) => {
  expect(fallbackUrl(language, productType, region)).toBe(expected);
});

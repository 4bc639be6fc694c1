import { distanceBetweenCoordinates } from '@core/utils/location';
import type { MedicineCabinetResponse } from '@features/pharmacy/core/types/cabinet';
import type { PharmacyLocationsResponse, PharmacyRecord } from '@features/pharmacy/core/types/pharmacies';

import { createSandbox } from '../app.ts';
import { drugByNdc } from '../pharmacy/search/drugs.ts';
import { homeTown } from '../places.ts';
import { headerSet, origin } from '../testing.ts';

const openPlan = async (time = '2026-05-20T12:00') => {
  const sandbox = createSandbox({ now: () => new Date(time).getTime() });
  const { accessToken, idToken } = await sandbox.control.signIn('elena');
  const headers = { ...headerSet(), Authorization: `Bearer ${accessToken}`, id_token: idToken };
  return async (path: string, init?: RequestInit) =>
    (await sandbox.fetch(new Request(`${origin}/api/plans/8210450011/${path}`, { headers, ...init }))).json();
};
const get = async (path: string, time?: string) => (await openPlan(time))(path);
const search = (path: string, time?: string) => get(`${path}&zipCode=${homeTown.zip}`, time);

it.each([
  ['2026-05-20T12:30', true],
  ['2026-05-20T23:30', false],
  ['2026-05-24T08:30', false],
])('says whether the pharmacies are open at %s', async (time, isOpen) => {
  const { pharmacies }: { pharmacies: PharmacyRecord[] } = await search('pharmacy-search?', time);
  const today = new Date(time).toLocaleDateString('en-US', { weekday: 'long' }).toUpperCase();
  const hours = pharmacies
    .flatMap(({ hoursOfOperation = [] }) => hoursOfOperation)
    .filter(({ dayOfWeek, open24Hours }) => dayOfWeek.trim() === today && !open24Hours);
  expect([...new Set(hours.map(({ open }) => open))]).toEqual([isOpen]);
});

interface Price {
  claimType: string;
  pharmacyNPI: string;
  yourTotalPay: number | null;
}

async function retailPrices(drugCode: string, query = ''): Promise<Price[]> {
  const { pharmacyDrugPrices } = await search(`pharmacy/rxSearch?drugCode=${drugCode}${query}`);
  return pharmacyDrugPrices[0].pharmacies.filter(({ claimType }: Price) => claimType === 'retail');
}

it('sorts prices on request, before it takes a page', async () => {
  const pricesOf = async (query: string) =>
    (await retailPrices('99101011030', query)).map(({ yourTotalPay }) => yourTotalPay ?? Infinity);
  const all = await pricesOf('&resultsPerPage=100');
  const ascending = all.toSorted((a, b) => a - b);
  expect(all).not.toEqual(ascending);
  expect(await pricesOf('&priceSort=true&pageNumber=2')).toEqual(ascending.slice(20, 40));
});

it('charges what the members paid at the same pharmacy, and less than three times that for 90 days', async () => {
  const cabinet: MedicineCabinetResponse = await get('pharmacy/medicationCabinetMedications');
  const fills = cabinet
    .flatMap(({ medications }) => medications)
    .filter(({ nationalDrugCode }) => !drugByNdc(nationalDrugCode)?.specialty);
  expect(fills.length).toBeGreaterThan(5);
  for (const { nationalDrugCode = '', lastFillDetails } of fills) {
    const prices = [
      await retailPrices(nationalDrugCode),
      await retailPrices(nationalDrugCode, '&90DaySupply=true'),
    ];
    const [days30, days90] = prices.map(
      (list) =>
        list.find(({ pharmacyNPI }) => pharmacyNPI === lastFillDetails?.pharmacyNpi)?.yourTotalPay ?? NaN,
    );
    expect(days30).toBe(lastFillDetails?.memberPaidAmount);
    expect(days90 / days30).toBeCloseTo(2.7, 1);
  }
});

it('lists the closest pharmacies first', async () => {
  const position = { latitude: 41.88, longitude: -93.1 };
  const { pharmacies }: PharmacyLocationsResponse = await get(
    `pharmacy-search?latitude=${position.latitude}&longitude=${position.longitude}&resultsPerPage=100`,
  );
  expect(pharmacies).toHaveLength(64);
  const located = pharmacies.filter(({ geoLocation }) => geoLocation.lat !== 0);
  const miles = located.map(({ geoLocation: { lat, lng } }) =>
    distanceBetweenCoordinates(position, { latitude: lat, longitude: lng })?.toFixed(1),
  );
  expect(miles).toEqual(miles.toSorted((a, b) => Number(a) - Number(b)));
});

it('keeps the address that a search gave a pharmacy', async () => {
  const request = await openPlan();
  const [pharmacy]: PharmacyRecord[] = (await request('pharmacy-search?zipCode=55121')).pharmacies;
  const body = JSON.stringify({ favoritePharmacyNpi: pharmacy.pharmacyId });
  await request('pharmacy/favoritePharmacy', { method: 'PUT', body });
  expect(await request('pharmacy/favoritePharmacyDetails')).toEqual(pharmacy);
  const { pharmacies } = await request(`pharmacy-search?npiCode=${pharmacy.pharmacyId}`);
  expect(pharmacies).toEqual([pharmacy]);
  const { lat, lng } = pharmacy.geoLocation!;
  const { pharmacies: around } = await request(`pharmacy-search?latitude=${lat}&longitude=${lng}`);
  expect(around[0]).toEqual(pharmacy);
});

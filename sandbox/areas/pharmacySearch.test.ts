import type { PharmacyRecord } from '@features/pharmacy/core/types/pharmacies';

import { createSandbox } from '../app.ts';
import { homeTown } from '../places.ts';
import { headerSet, send } from '../testing.ts';

const search = async (path: string, time = '2026-05-20T12:00') => {
  const sandbox = createSandbox({ now: () => new Date(time).getTime() });
  const { accessToken, idToken } = await sandbox.control.signIn('elena');
  const headers = { ...headerSet(), Authorization: `Bearer ${accessToken}`, id_token: idToken };
  const url = `/api/plans/8210450011/${path}&zipCode=${homeTown.zip}`;
  return (await send(sandbox, url, undefined, headers)).json();
};

it.each([
  ['2026-05-20T12:30', true],
  ['2026-05-20T23:30', false],
  ['2026-05-24T08:30', false],
])('says whether the pharmacies are open at %s', async (time, isOpen) => {
  const { pharmacies }: { pharmacies: PharmacyRecord[] } = await search('pharmacy-search?', time);
  const today = new Date(time).toLocaleDateString('en-US', { weekday: 'long' }).toUpperCase();
  const hours = pharmacies
    .flatMap(({ hoursOfOperation = [] }) => hoursOfOperation)
    .filter(({ dayOfWeek, open24Hours }) => dayOfWeek === today && !open24Hours);
  expect([...new Set(hours.map(({ open }) => open))]).toEqual([isOpen]);
});

it('sorts prices on request', async () => {
  const pricesOf = async (query: string) => {
    const { pharmacyDrugPrices } = await search(`pharmacy/rxSearch?drugCode=99101011030${query}`);
    const retail: { claimType: string; pharmacyNPI: string; yourTotalPay: number | null }[] =
      pharmacyDrugPrices[0].pharmacies.filter(
        ({ claimType }: { claimType: string }) => claimType === 'retail',
      );
    return retail.map(({ yourTotalPay }) => yourTotalPay ?? Infinity);
  };
  const ascending = (prices: number[]) => prices.toSorted((a, b) => a - b);
  const [unsorted, sorted] = [await pricesOf(''), await pricesOf('&priceSort=true')];
  expect(unsorted).not.toEqual(sorted);
  expect(sorted).toEqual(ascending(unsorted));
});

import { numberToCurrency } from '../../src/core/utils/numbers.ts';
import { fullName } from '../format.ts';
import { pdfResponse } from '../pdf.ts';

import { costsOf, totalOf } from './costs.ts';
import { claimNumber, type NumberedClaim } from './responses.ts';

/** The explanation of benefits, which only a decided claim has. */
export const eobResponse = (claim: NumberedClaim) => {
  const costs = costsOf(claim);
  if (!costs) return undefined;
  const { patient, provider, date, services } = claim;
  const lines = services.flatMap(({ description }, index) => {
    const { billed, discount, plan, owed } = costs[index];
    const [price, off, paid, left] = [billed, discount, plan, owed].map((amount) => numberToCurrency(amount));
    return [
      description.en,
      `    Billed ${price}, discount ${off}, paid by plan ${paid}, you may owe ${left}`,
    ];
  });
  return pdfResponse('Explanation of Benefits', [
    'This is not a bill.',
    '',
    `Claim number: ${claimNumber(claim)}`,
    `Member: ${fullName(patient)}`,
    `Provider: ${provider}`,
    `Service date: ${date}`,
    '',
    ...lines,
    '',
    `You may owe: ${numberToCurrency(totalOf(costs.map(({ owed }) => owed)))}`,
  ]);
};

import { i18n } from '@resources/i18n';
import {
  mockFamilySpendingDetails as family,
  mockIndividualSpendingDetailsSubscriber as subscriber,
} from '@resources/samples/spending/limits';

import { generateHomescreenSpendingHeading, generateLinkLabel, generateSpendingTier } from './headings';

afterEach(() => i18n.changeLanguage('en'));

it.each([
  ['en', 'Family Medical Deductible'],
  ['en-US', 'Family Medical Deductible'],
  ['es-MX', 'Deducible médico por familia'],
])('uses the word order of the language in headings (%s)', async (language, title) => {
  await i18n.changeLanguage(language);
  expect(generateHomescreenSpendingHeading('FAMILY', 'Medical', 'DEDUCTIBLE')).toBe(title);
});

it.each([
  [family, 'Medical', 'OUT_OF_POCKET', 'Individual Medical Out-of-Pocket'],
  [family, 'Dental', 'MAX_BENEFIT', 'Individual Dental Annual Limit'],
  [subscriber, 'Dental', 'MAX_BENEFIT', 'All Dental Annual Limits'],
  [undefined, 'Medical', 'COINSURANCE', 'All Medical Coinsurances'],
  [subscriber, 'Medical', 'MAX_BENEFIT', 'View Details'],
] as const)('builds the label of the details link', (detail, plan, category, label) => {
  expect(generateLinkLabel(detail, plan, category)).toBe(label);
});

it.each([
  ['IN NETWORK', 'In-Network'],
  ['Out-of-Network', 'Out-of-Network'],
  ['Preferred-Network', 'Preferred Network'],
  ['HMO', 'HMO'],
  [undefined, ''],
])('labels the tier %s as "%s"', (name, shown) => {
  expect(generateSpendingTier(name)).toBe(shown);
});

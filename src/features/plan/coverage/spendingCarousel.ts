import type { UICoverageSpendingCard } from '../spending/coverageCards';

const tierRowHeight = 115;
const cardBaseHeight = 60;

const titleKeys = new Map([
  ['in network', 'screens.coverageDetail.spendCard.inNetwork'],
  ['out of network', 'screens.coverageDetail.spendCard.outOfNetwork'],
  ['preferred network', 'screens.coverageDetail.spendCard.preferredNetwork'],
  ['hmo', 'screens.coverageDetail.spendCard.hmo'],
  ['ppo', 'screens.coverageDetail.spendCard.ppo'],
]);

/** Empty for a tier name without a translation, which is then shown as sent. */
export function determineSpendCardTitleTranslationKey(title = ''): string {
  const name = title.toLowerCase().replaceAll('-', ' ');
  const key = titleKeys.get(name);
  // eslint-disable-next-line no-console -- tells developers about a name that needs a translation
  if (!key && __DEV__) console.info(`SpendSummaryCard could not determine translation: ${name}`);
  return key ?? '';
}

/** The height of the tallest card, estimated before any is measured. */
export const calculateSpendingCardCarouselHeight = (cards: readonly UICoverageSpendingCard[] = []): number =>
  Math.max(0, ...cards.map(({ tiers }) => tiers.length * tierRowHeight + cardBaseHeight));

import type { SpendingSliceState } from './slice';

interface State {
  spending: SpendingSliceState;
}

export const spendingPerPolicySelector = ({ spending }: State) => spending.spendingPerPolicy;

export const spendingDetailsLoadingSelector = ({ spending }: State) => spending.spendingDetailsLoading;
export const spendingDetailsErrorSelector = ({ spending }: State) => spending.spendingDetailsError;
export const spendingDetailsSelector = ({ spending }: State) => spending.spendingDetails;
export const spendingDetailsTiersSelector = ({ spending }: State) => spending.spendingDetailsTiers;
export const spendingDetailsTierDetailsSelector = ({ spending }: State) =>
  spending.spendingDetailsTierDetails;

export const coverageDetailScreenMySpendingCardsSelector = ({ spending }: State) =>
  spending.coverageDetailScreen.mySpendingCards;
export const coverageDetailScreenMaxBenefitsSpendingCardsSelector = ({ spending }: State) =>
  spending.coverageDetailScreen.maxBenefitSpendingCards;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CoverageType } from '@core/plan/coverageType';

import {
  getIndividualDentalMaxBenefitUICardsFromPolicySpending,
  getIndividualMySpendingUICardsFromPolicySpending,
  type UICoverageSpendingCard,
} from './coverageCards';
import {
  SPENDING_CATEGORY,
  SPENDING_PLAN_CATEGORY,
  type CategoryType,
  type PlanCategory,
  type PolicySpending,
  type SpendingCategory,
  type TieredSpendingSummaryResponse,
} from './types';

export interface SpendingSliceState {
  /** The cards of the member whose coverage is shown. */
  coverageDetailScreen: {
    maxBenefitSpendingCards: UICoverageSpendingCard[];
    mySpendingCards: UICoverageSpendingCard[];
  };
  /** The last server response. */
  spendingPerPolicy: PolicySpending[];
  spendingError: boolean;
  /** The plan and category selected for the spending details. */
  spendingDetailsTierDetails: {
    planCategory: PlanCategory | null;
    spendingCategoryType: CategoryType | null;
  };
  /** The selected category in each tier, keyed by tier name. */
  spendingDetails: Record<string, SpendingCategory>;
  /** The tier names, in the plan's order. */
  spendingDetailsTiers: string[];
  /** The details are computed synchronously, so the UI never sees this as true. */
  spendingDetailsLoading: boolean;
  spendingDetailsError: boolean;
}

export const initialState: SpendingSliceState = {
  coverageDetailScreen: { maxBenefitSpendingCards: [], mySpendingCards: [] },
  spendingPerPolicy: [],
  spendingError: false,
  spendingDetailsTierDetails: { planCategory: null, spendingCategoryType: null },
  spendingDetails: {},
  spendingDetailsTiers: [],
  spendingDetailsLoading: false,
  spendingDetailsError: false,
};

interface ShownCoverage {
  activeMember?: { memberId?: string } | null;
  coverage?: { policyId?: string } | null;
  coverageType: CoverageType;
  hasSpendingAccess: boolean;
}

interface ChosenDetails {
  policyId: string;
  planCategory: PlanCategory;
  spendingCategoryType: CategoryType;
}

const policyIn = ({ spendingPerPolicy }: SpendingSliceState, policyId?: string) =>
  policyId ? spendingPerPolicy.find((policy) => policy.policyId === policyId) : undefined;

export const spendingSlice = createSlice({
  name: 'spendingSlice',
  reducerPath: 'spending',
  initialState,
  reducers: {
    getSpendingSuccess: (state, { payload }: PayloadAction<TieredSpendingSummaryResponse>) => {
      state.spendingPerPolicy = payload.tieredSpendingSummary ?? [];
      state.spendingError = false;
    },
    getSpendingError: (state) => {
      state.spendingError = true;
    },
    processDataForCoverageDetailScreen: (state, { payload }: PayloadAction<ShownCoverage>) => {
      const { activeMember, coverage, coverageType, hasSpendingAccess } = payload;
      if (!hasSpendingAccess) return;
      const shown = [policyIn(state, coverage?.policyId), coverageType, activeMember?.memberId] as const;
      state.coverageDetailScreen = {
        maxBenefitSpendingCards: getIndividualDentalMaxBenefitUICardsFromPolicySpending(...shown),
        mySpendingCards: getIndividualMySpendingUICardsFromPolicySpending(...shown),
      };
    },
    processSpendingDetails: (state, { payload }: PayloadAction<ChosenDetails>) => {
      const { policyId, planCategory, spendingCategoryType } = payload;
      const policy = policyIn(state, policyId);
      const isMedical = planCategory === SPENDING_PLAN_CATEGORY.MEDICAL;
      const tiers = isMedical ? policy?.medicalTiers : policy?.dentalTiers;
      state.spendingDetailsError = !tiers || !spendingCategoryType;
      if (!tiers || !spendingCategoryType) return;

      const details = tiers.flatMap((tier): [string, SpendingCategory][] => {
        const category = tier[SPENDING_CATEGORY[spendingCategoryType]];
        return category ? [[tier.name, category]] : [];
      });
      state.spendingDetails = Object.fromEntries(details);
      state.spendingDetailsTiers = [...new Set(details.map(([name]) => name))];
      state.spendingDetailsTierDetails = { planCategory, spendingCategoryType };
    },
    resetCoverageDetailScreen: (state) => {
      state.coverageDetailScreen = initialState.coverageDetailScreen;
    },
  },
});

export const {
  getSpendingSuccess,
  getSpendingError,
  processDataForCoverageDetailScreen,
  processSpendingDetails,
  resetCoverageDetailScreen,
} = spendingSlice.actions;

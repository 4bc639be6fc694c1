import { useEffect, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import type { CoverageType } from '@core/plan/coverageType';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { HomeSectionError } from '@ui/components/HomeSectionError';
import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';

import { SPENDING_ROUTE_NAMES } from '../../spending/routes';
import {
  coverageDetailScreenMaxBenefitsSpendingCardsSelector,
  coverageDetailScreenMySpendingCardsSelector,
  spendingPerPolicySelector,
} from '../../spending/selectors';
import {
  processDataForCoverageDetailScreen,
  processSpendingDetails,
  resetCoverageDetailScreen,
} from '../../spending/slice';
import { SPENDING_PLAN_CATEGORY } from '../../spending/types';
import { useTieredSpending } from '../../spending/useSpending';
import { COVERAGE_ROUTE_NAMES } from '../routes';
import type { CoverageRecord, UICoverageMember } from '../types';

import { SpendingCarouselSection, SpendingHeaderSection } from './SpendingCarouselSection';

interface CoverageSpendingProps {
  coverage: CoverageRecord;
  coverageType: CoverageType;
  activeMember: UICoverageMember;
}

/** The member's own spending under a plan. Only medical and dental plans have cards. */
export function CoverageSpending({ coverage, coverageType, activeMember }: CoverageSpendingProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { canViewSpending: hasSpendingAccess, isLoading, isError, refetch } = useTieredSpending();
  const policies = useAppSelector(spendingPerPolicySelector);
  const mySpendingCards = useAppSelector(coverageDetailScreenMySpendingCardsSelector);
  const maxBenefitCards = useAppSelector(coverageDetailScreenMaxBenefitsSpendingCardsSelector);

  useEffect(() => refetch?.(), [refetch]);

  // Runs before paint, so the previous member's cards never show. The reducer reads `policies` from the store.
  useLayoutEffect(() => {
    dispatch(processDataForCoverageDetailScreen({ activeMember, coverage, coverageType, hasSpendingAccess }));
    // Otherwise the next plan's carousel would mount with these cards, and keep their height.
    return () => void dispatch(resetCoverageDetailScreen());
  }, [activeMember, coverage, coverageType, dispatch, hasSpendingAccess, policies]);

  if (!hasSpendingAccess) return null;

  const openAnnualLimits = () => {
    dispatch(
      processSpendingDetails({
        policyId: coverage.policyId,
        planCategory: SPENDING_PLAN_CATEGORY.DENTAL,
        spendingCategoryType: 'MAX_BENEFIT',
      }),
    );
    navigation.navigate(COVERAGE_ROUTE_NAMES.SPENDING, { screen: SPENDING_ROUTE_NAMES.DETAILS });
  };

  return (
    <>
      {isLoading && (
        <Column mt={24}>
          <Spinner size="small" aria-label={t('screens.coverageDetail.loadingSpending')} />
        </Column>
      )}
      {isError && (
        <Column mt={24} mx={16} testID="coverage-detail-spending-error-section">
          <HomeSectionError
            title={t('screens.coverageDetail.spendingErrorSection.title')}
            body={t('screens.coverageDetail.spendingErrorSection.tryAgainInFewMinutes')}
            buttonText={t('screens.coverageDetail.spendingErrorSection.tryAgain')}
            onPress={refetch}
          />
        </Column>
      )}
      <SpendingCarouselSection
        cards={mySpendingCards}
        headerContent={
          <SpendingHeaderSection
            title={t('screens.coverageDetail.mySpending')}
            onSeeAllPress={() => navigation.navigate(COVERAGE_ROUTE_NAMES.SPENDING)}
          />
        }
      />
      <SpendingCarouselSection
        cards={maxBenefitCards}
        headerContent={
          <SpendingHeaderSection
            title={t('screens.coverageDetail.dentalCoverage')}
            onSeeAllPress={openAnnualLimits}
          />
        }
      />
    </>
  );
}

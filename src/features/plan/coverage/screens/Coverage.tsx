import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { CoverageTypeIcon } from '@ui/icons/CoverageTypeIcon';
import { useReplacement } from '@ui/navigation/useReplacement';
import { Column } from '@ui/primitives/Box';

import { CoverageCard } from '../components/CoverageCard';
import { CoverageEmptyResultContent } from '../components/CoverageEmptyResultContent';
import { COVERAGE_ROUTE_NAMES, type CoveragePlanParams } from '../routes';
import type { UICoverageCard } from '../types';
import { useHandleCoverageScreenFocus } from '../useCoverages';

const paramsOf = ({ coverageType, policyId, uiCoverageId }: UICoverageCard): CoveragePlanParams => ({
  coverageType,
  policyId,
  uiCoverageId,
});

/** The member's plans. With only one, its detail replaces this screen. */
export function Coverage({ navigation }: ScreenProps<'Coverage'>) {
  const { t } = useTranslation();
  const { data: cards, isLoading, isError, refetch } = useHandleCoverageScreenFocus();
  const onlyCard = cards.length === 1 ? cards[0] : undefined;

  useReplacement(Boolean(onlyCard), () =>
    navigation.replace(COVERAGE_ROUTE_NAMES.COVERAGE_DETAIL, {
      ...paramsOf(cards[0]),
      hideBackButton: true,
      disableAnimation: true,
    }),
  );

  const body = () => {
    if (isLoading || onlyCard) return <LoadingScreen testID="coverage-loading-screen" />;
    if (isError) {
      return (
        <ErrorScreen
          testID="coverage-error-screen"
          heading={t('screens.coverage.errorScreen.title')}
          text={t('screens.coverage.errorScreen.body')}
          onRetry={refetch}
        />
      );
    }
    if (cards.length === 0) return <CoverageEmptyResultContent />;
    return (
      <Column px={16} pt={20} pb={16} gap={16}>
        {cards.map((card) => (
          <CoverageCard
            key={card.uiCoverageId}
            planName={card.type}
            planType={card.planType}
            effectiveDate={card.effectiveDate}
            icon={
              <Column testID="coverage-card-view">
                <CoverageTypeIcon coverageType={card.coverageType} testID="coverage-type-icon" />
              </Column>
            }
            onPress={() => navigation.navigate(COVERAGE_ROUTE_NAMES.COVERAGE_DETAIL, paramsOf(card))}
          />
        ))}
      </Column>
    );
  };

  return (
    <BaseScreen screenTitle={t('screens.coverage.title')} showBackButton={false} onRefresh={refetch}>
      {body()}
    </BaseScreen>
  );
}

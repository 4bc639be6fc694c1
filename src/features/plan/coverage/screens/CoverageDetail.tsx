import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { COVERAGE_TYPE } from '@core/plan/coverageType';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { InfoIcon } from '@ui/icons/InfoIcon';
import { Column } from '@ui/primitives/Box';

import { CoverageHighlights } from '../components/CoverageHighlights';
import { CoverageMemberPicker } from '../components/CoverageMemberPicker';
import { CoverageProgramCards } from '../components/CoverageProgramCards';
import { CoverageSpending } from '../components/CoverageSpending';
import { CoverageSummarySection } from '../components/CoverageSummarySection';
import { coverageTerms } from '../coverageTerms';
import { COVERAGE_ROUTE_NAMES } from '../routes';
import { TransportationCoverageDetail } from '../transportation/TransportationCoverageDetail';
import { useHandleCoverageDetailScreenFocus } from '../useCoverageDetail';

/** What one plan covers for one member. */
export function CoverageDetail({ navigation, route }: ScreenProps<'CoverageDetail'>) {
  const { t } = useTranslation();
  const { defaultCoverageMemberMID, hideBackButton, disableAnimation, ...plan } = route.params;
  const { coverageType, policyId, uiCoverageId } = plan;
  const [memberMID, setMemberMID] = useState(defaultCoverageMemberMID);
  const { data, isLoading, isError, refetch } = useHandleCoverageDetailScreenFocus({
    defaultCoverageMemberMID: memberMID,
    policyId,
    uiCoverageId,
  });

  useEffect(() => refetch?.(), [refetch]);

  const body = () => {
    if (isLoading) return <LoadingScreen />;
    if (isError || !data?.activeMember) {
      return (
        <ErrorScreen
          heading={t('screens.coverageDetail.errorScreen.title')}
          text={t('screens.coverageDetail.errorScreen.body')}
          onRetry={refetch}
        />
      );
    }
    const { activeCoverage, activeMember, allMembers, coverageSummary, programs } = data;
    return (
      <Column pb={32}>
        <CoverageMemberPicker
          members={allMembers}
          activeMember={activeMember}
          onChange={({ mid }) => setMemberMID(String(mid))}
        />
        {coverageSummary && <CoverageSummarySection coverageSummary={coverageSummary} />}
        <CoverageSpending coverage={activeCoverage} coverageType={coverageType} activeMember={activeMember} />
        <CoverageHighlights
          coverageType={coverageType}
          benefits={data.benefitHighlights}
          copays={data.copayHighlights}
        />
        {programs && <CoverageProgramCards programs={programs} plan={plan} />}
        {coverageType === COVERAGE_TYPE.TRANSPORTATION && <TransportationCoverageDetail />}
      </Column>
    );
  };

  return (
    <BaseScreen
      screenTitle={t('screens.coverageDetail.title', { context: coverageType })}
      showBackButton={!hideBackButton}
      animationDisabled={disableAnimation}
      onRefresh={refetch}
      headerRight={
        coverageTerms[coverageType] && {
          element: <InfoIcon />,
          'aria-label': t('screens.coverageTerms.title', { context: coverageType }),
          disabled: !data?.coverageSummary,
          onPress: () => navigation.navigate(COVERAGE_ROUTE_NAMES.COVERAGE_TERMS, plan),
        }
      }
    >
      {body()}
    </BaseScreen>
  );
}

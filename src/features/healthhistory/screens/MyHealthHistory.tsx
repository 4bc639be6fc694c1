import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { FooterLink } from '@ui/components/FooterLink';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { MemberPicker } from '@ui/components/MemberPicker';
import { Column } from '@ui/primitives/Box';

import { Banner } from '../components/Banner';
import { DoctorVisitsPicture, TestResultsPicture } from '../components/pictures';
import { MY_HEALTH_HISTORY_ROUTE_NAMES as ROUTES } from '../routes';
import { useMyHealthHistory, useMyHealthHistoryMemberList } from '../useMyHealthHistory';

/** Selects a member, and links to their doctor visits and test results. */
export function MyHealthHistory({ navigation }: ScreenProps<'MyHealthHistoryScreen'>) {
  const { t } = useTranslation();
  const { data, isLoading, isError, refetch } = useMyHealthHistory();
  const members = useMyHealthHistoryMemberList();
  const [selectedId, setSelectedId] = useState<string>();
  // Also passed to the picker, which remounts after a failed refresh.
  const memberIndex = Math.max(
    0,
    members.findIndex(({ id }) => id === selectedId),
  );
  const params = { selectedMember: members[memberIndex].id };

  const content = () => {
    if (isLoading) return <LoadingScreen testID="my-health-history-loading" />;
    if (isError || !data) {
      return (
        <ErrorScreen
          heading={t('screens.healthHistory.error.heading')}
          text={t('screens.healthHistory.error.description')}
          onRetry={refetch}
          testID="my-health-history-error"
        />
      );
    }
    return (
      <>
        <Banner onPress={() => navigation.navigate(ROUTES.MY_HEALTH_HISTORY_SUMMARY)} />
        {members.length > 1 && (
          <MemberPicker
            members={members}
            memberIndex={memberIndex}
            onChange={setSelectedId}
            testID="my-health-history-member-picker"
          />
        )}
        {/* The gaps show the background as dividers. */}
        <Column mt={16} gap={1} py={1} bg="$cardBorderColor">
          <FooterLink
            headline={t('screens.healthHistory.doctorVisitsCardTitle')}
            icon={<DoctorVisitsPicture />}
            onPress={() => navigation.navigate(ROUTES.MY_HEALTH_HISTORY_DOCTOR_VISITS, params)}
            testID="my-health-history-doctor-visits"
          />
          <FooterLink
            headline={t('screens.healthHistory.testResultsCardTitle')}
            icon={<TestResultsPicture />}
            onPress={() => navigation.navigate(ROUTES.MY_HEALTH_HISTORY_TEST_RESULTS, params)}
            testID="my-health-history-test-results"
          />
        </Column>
      </>
    );
  };

  return (
    <BaseScreen screenTitle={t('screens.healthHistory.screenTitle')} onRefresh={refetch}>
      {content()}
    </BaseScreen>
  );
}

import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { DoctorVisitsEmptyPicture } from '@ui/pictures/DoctorVisitsEmptyPicture';

import { CardList } from '../components/CardList';
import { DoctorVisitsDetailsCard } from '../components/DoctorVisitsDetailsCard';
import { useMyHealthHistoryDoctorVisits } from '../useMyHealthHistory';

export function MyHealthHistoryDoctorVisits({ route }: ScreenProps<'MyHealthHistoryDoctorVisits'>) {
  const { t } = useTranslation();
  const visits = useMyHealthHistoryDoctorVisits(route.params.selectedMember);
  const isEmpty = visits.length === 0;
  return (
    <BaseScreen screenTitle={t('screens.healthHistoryDoctorVisits.screenTitle')} embedInScrollView={isEmpty}>
      {isEmpty ? (
        <ErrorScreen
          image={<DoctorVisitsEmptyPicture testID="my-health-history-empty_screen" />}
          heading={t('screens.healthHistoryDoctorVisits.emptyScreen.header')}
          text={t('screens.healthHistoryDoctorVisits.emptyScreen.description')}
        />
      ) : (
        <CardList items={visits} Content={DoctorVisitsDetailsCard} />
      )}
    </BaseScreen>
  );
}

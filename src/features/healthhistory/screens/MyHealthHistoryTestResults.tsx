import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { TestResultsEmptyPicture } from '@ui/pictures/TestResultsEmptyPicture';

import { CardList } from '../components/CardList';
import { TestResultDetailsCard } from '../components/TestResultDetailsCard';
import { useMyHealthHisotryTestResults } from '../useMyHealthHistory';

export function MyHealthHistoryTestResults({ route }: ScreenProps<'MyHealthHistoryTestResults'>) {
  const { t } = useTranslation();
  const results = useMyHealthHisotryTestResults(route.params.selectedMember);
  const isEmpty = results.length === 0;
  return (
    <BaseScreen screenTitle={t('screens.healthHistoryTestResults.screenTitle')} embedInScrollView={isEmpty}>
      {isEmpty ? (
        <ErrorScreen
          image={<TestResultsEmptyPicture testID="my-health-history-test-results-empty" />}
          heading={t('screens.healthHistoryTestResults.emptyScreen.header')}
          text={t('screens.healthHistoryTestResults.emptyScreen.description')}
          testID="my-health-history-empty_screen"
        />
      ) : (
        <CardList items={results} Content={TestResultDetailsCard} />
      )}
    </BaseScreen>
  );
}

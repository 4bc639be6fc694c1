import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { Glossary } from '@ui/components/Glossary';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';

import { coverageTerms } from '../coverageTerms';
import '../texts';

/** Explains the terms used for one type of coverage. */
export function CoverageTerms({ navigation, route }: ScreenProps<'CoverageTerms'>) {
  const { t } = useTranslation();
  const { coverageType } = route.params;
  const terms = coverageTerms[coverageType];
  return (
    <BaseScreen
      isModal
      screenTitle={t('screens.coverageTerms.title', { context: coverageType })}
      headerLeft={{
        element: <ScreenButtonText title={t('screens.coverageTerms.done')} />,
        onPress: () => navigation.goBack(),
      }}
    >
      {terms ? (
        <Glossary termKeys={terms} testID={`${coverageType}-coverage-terms-list`} />
      ) : (
        <ErrorScreen
          heading={t('screens.coverageTerms.errorScreen.title')}
          text={t('screens.coverageTerms.errorScreen.body')}
        />
      )}
    </BaseScreen>
  );
}

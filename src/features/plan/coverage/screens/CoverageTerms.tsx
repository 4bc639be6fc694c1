import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { Glossary } from '@ui/components/Glossary';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';

import { coverageTerms } from '../coverageTerms';

/** Explains the terms used for one type of coverage. */
export function CoverageTerms({ route }: ScreenProps<'CoverageTerms'>) {
  const { t } = useTranslation();
  const { coverageType } = route.params;
  const terms = coverageTerms[coverageType];
  return (
    <InfoModalScreen
      screenTitle={t('screens.coverageTerms.title', { context: coverageType })}
      doneLabel={t('screens.coverageTerms.done')}
    >
      {terms ? (
        <Glossary termKeys={terms} testID={`${coverageType}-coverage-terms-list`} />
      ) : (
        <ErrorScreen
          heading={t('screens.coverageTerms.errorScreen.title')}
          text={t('screens.coverageTerms.errorScreen.body')}
        />
      )}
    </InfoModalScreen>
  );
}

import { useTranslation } from 'react-i18next';

import { Glossary } from '@ui/components/Glossary';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';

const terms = ['coinsurance', 'deductible', 'inNetwork', 'outOfNetwork', 'outOfPocketMaximum'] as const;

export function SpendingGlossary() {
  const { t } = useTranslation();
  return (
    <InfoModalScreen
      screenTitle={t('screens.spendingGlossary.title')}
      doneLabel={t('screens.spendingGlossary.done')}
    >
      <Glossary termKeys={terms} />
    </InfoModalScreen>
  );
}

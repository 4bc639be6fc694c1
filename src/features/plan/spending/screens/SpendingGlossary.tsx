import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Glossary } from '@ui/components/Glossary';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';

const terms = ['coinsurance', 'deductible', 'inNetwork', 'outOfNetwork', 'outOfPocketMaximum'] as const;

export function SpendingGlossary({ navigation }: ScreenProps<'SpendingGlossary'>) {
  const { t } = useTranslation();
  return (
    <BaseScreen
      isModal
      screenTitle={t('screens.spendingGlossary.title')}
      headerLeft={{
        element: <ScreenButtonText title={t('screens.spendingGlossary.done')} testID="done-button" />,
        onPress: () => navigation.goBack(),
      }}
    >
      <Glossary termKeys={terms} />
    </BaseScreen>
  );
}

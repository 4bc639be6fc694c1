import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export function MyHealthHistorySummary({ navigation }: ScreenProps<'MyHealthHistorySummary'>) {
  const { t } = useTranslation();
  return (
    <BaseScreen
      isModal
      screenTitle={t('screens.healthHistorySummary.screenTitle')}
      headerLeft={{
        element: <ScreenButtonText title={t('global.done')} />,
        onPress: () => navigation.goBack(),
      }}
    >
      <Column px={20} py={24}>
        <Paragraph testID="my-health-history-summary-description">
          {t('screens.healthHistorySummary.description')}
        </Paragraph>
        <Paragraph fontWeight="700" mt={24} testID="my-health-history-summary-note">
          {t('screens.healthHistorySummary.noteTitle')}
        </Paragraph>
        <Paragraph testID="my-health-history-summary-note-description">
          {t('screens.healthHistorySummary.noteDescription')}
        </Paragraph>
      </Column>
    </BaseScreen>
  );
}

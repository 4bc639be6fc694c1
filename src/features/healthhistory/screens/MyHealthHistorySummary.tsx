import { useTranslation } from 'react-i18next';

import { InfoModalScreen } from '@ui/components/InfoModalScreen';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export function MyHealthHistorySummary() {
  const { t } = useTranslation();
  return (
    <InfoModalScreen screenTitle={t('screens.healthHistorySummary.screenTitle')} doneLabel={t('global.done')}>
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
    </InfoModalScreen>
  );
}

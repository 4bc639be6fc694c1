import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

/** Explains one of the numbers on the card. */
export function IdCardTerms({ route }: ScreenProps<'IdCardTerms'>) {
  const { t } = useTranslation();
  const stateAbbr = useAppSelector(userPlanStateSelector);
  const { termKey, termValue } = route.params;

  const explanations = new Map([
    ['idNumber', t('screens.idCards.idNumberInfo', { stateAbbr })],
    ['RxBIN', t('screens.idCards.rxbinInfo')],
    ['RxPCN', t('screens.idCards.rxpcnInfo')],
  ]);

  return (
    <InfoModalScreen
      screenTitle={t('screens.idCards.digitalIdCardTitle')}
      doneLabel={t('screens.claimTerms.done')}
    >
      <Column mx={20} my={32} testID="id-card-terms-container">
        <Subheading>
          {termKey === 'idNumber' ? t('screens.idCards.identificationNumberHint') : termKey}
        </Subheading>
        <Paragraph fontWeight="700" color="$termValue" selectable>
          {termValue}
        </Paragraph>
        <Paragraph mt={16}>{explanations.get(termKey) ?? t('global.unavailable')}</Paragraph>
      </Column>
    </InfoModalScreen>
  );
}

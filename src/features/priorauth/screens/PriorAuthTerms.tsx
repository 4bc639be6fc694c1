import { useTranslation } from 'react-i18next';

import { getStateName } from '@core/config/region';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

const Bullets = ({ items }: { items: string[] }) => (
  <Column role="list" gap={4} mb={12}>
    {items.map((item) => (
      <Row key={item} role="listitem" gap={8}>
        <Paragraph aria-hidden>•</Paragraph>
        <Paragraph flex={1}>{item}</Paragraph>
      </Row>
    ))}
  </Column>
);

/** Explains what a prior authorization is. */
export function PriorAuthTerms() {
  const { t } = useTranslation();
  const stateAbbr = useAppSelector(userPlanStateSelector);
  const stateName = getStateName(stateAbbr) ?? stateAbbr;
  return (
    <InfoModalScreen
      screenTitle={t('screens.priorAuthTerms.title')}
      doneLabel={t('screens.priorAuthTerms.done')}
    >
      <Column testID="prior-auth-terms-container" px={20} py={24} gap={12}>
        <Paragraph>{t('screens.priorAuthTerms.certainServices', { stateName, stateAbbr })}</Paragraph>
        <Bullets
          items={[t('screens.priorAuthTerms.isCoveredByPlan'), t('screens.priorAuthTerms.meetsYourPlan')]}
        />
        <Paragraph>{t('screens.priorAuthTerms.makeSureYouGet')}</Paragraph>
        <Bullets
          items={[
            t('screens.priorAuthTerms.youVisitAProvider'),
            t('screens.priorAuthTerms.youAreAdmitted'),
            t('screens.priorAuthTerms.youReceiveAService'),
          ]}
        />
      </Column>
    </InfoModalScreen>
  );
}

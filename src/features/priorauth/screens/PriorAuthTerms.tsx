import { useTranslation } from 'react-i18next';

import { getStateName } from '@core/config/region';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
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
export function PriorAuthTerms({ navigation }: ScreenProps<'PriorAuthTerms'>) {
  const { t } = useTranslation();
  const stateAbbr = useAppSelector(userPlanStateSelector);
  const stateName = getStateName(stateAbbr) ?? stateAbbr;
  return (
    <BaseScreen
      isModal
      screenTitle={t('screens.priorAuthTerms.title')}
      headerLeft={{
        element: <ScreenButtonText title={t('screens.priorAuthTerms.done')} testID="done-button" />,
        onPress: () => navigation.goBack(),
      }}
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
    </BaseScreen>
  );
}

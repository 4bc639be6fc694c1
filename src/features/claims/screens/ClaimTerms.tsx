import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Glossary, type GlossaryTerm } from '@ui/components/Glossary';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Separator } from '@ui/primitives/Separator';

const statusTerms: readonly GlossaryTerm[] = [
  'fullyPaid',
  'partiallyPaid',
  'discountsApplied',
  'notPaid',
  'noActionNeeded',
];

const costTerms: readonly GlossaryTerm[] = [
  'claimTotal',
  'paidByHealthPlan',
  'youMayOwe',
  'networkDiscountsAndReductions',
  'billedByProvider',
  'paidByAnotherSource',
];

/** Glossary of claim terms. */
export function ClaimTerms({ navigation }: ScreenProps<'ClaimTerms'>) {
  const { t } = useTranslation();
  const context = { planState: useAppSelector(userPlanStateSelector) };
  const withinStatus = { termDefinitionContext: context, showSeparator: false, hideFooter: true };
  return (
    <BaseScreen
      isModal
      disableRefresh
      showBackButton={false}
      screenTitle={t('screens.claimTerms.title')}
      headerLeft={{
        element: <ScreenButtonText title={t('screens.claimTerms.done')} testID="done-button" />,
        onPress: () => navigation.goBack(),
      }}
    >
      <Glossary {...withinStatus} termKeys={['claimStatus']} />
      <Glossary {...withinStatus} termKeys={statusTerms} isItalic isClaimStatus />
      <Separator mt={24} />
      <Glossary termDefinitionContext={context} termKeys={costTerms} />
    </BaseScreen>
  );
}

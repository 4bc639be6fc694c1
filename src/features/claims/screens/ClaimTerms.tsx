import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { Glossary, type GlossaryTerm } from '@ui/components/Glossary';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';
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
export function ClaimTerms() {
  const { t } = useTranslation();
  const context = { planState: useAppSelector(userPlanStateSelector) };
  const withinStatus = { termDefinitionContext: context, showSeparator: false, hideFooter: true };
  return (
    <InfoModalScreen screenTitle={t('screens.claimTerms.title')} doneLabel={t('screens.claimTerms.done')}>
      <Glossary {...withinStatus} termKeys={['claimStatus']} />
      <Glossary {...withinStatus} termKeys={statusTerms} isClaimStatus />
      <Separator mt={24} />
      <Glossary termDefinitionContext={context} termKeys={costTerms} />
    </InfoModalScreen>
  );
}

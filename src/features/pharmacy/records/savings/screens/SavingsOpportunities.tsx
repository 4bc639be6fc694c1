import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';

import { DrugRecommendations } from '../components/DrugRecommendations';
import { PrescriptionOpportunities } from '../components/PrescriptionOpportunities';

/** Ways to pay less for a searched drug ("recommendations") or for a prescription ("opportunities"). */
export function SavingsOpportunities({ route: { params } }: ScreenProps<'SavingsOpportunities'>) {
  const { t } = useTranslation();
  return (
    <BaseScreen screenTitle={t('screens.savingsOpportunities.title')}>
      {params.rxssCategory === 'recommendations' ? (
        <DrugRecommendations />
      ) : (
        <PrescriptionOpportunities {...params} />
      )}
    </BaseScreen>
  );
}

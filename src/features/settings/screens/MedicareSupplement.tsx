import { useTranslation } from 'react-i18next';

import { getStateName } from '@core/config/region';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { usePlanRegion } from '../menu/usePlanRegion';

export function MedicareSupplement() {
  const { t } = useTranslation();
  const planState = getStateName(usePlanRegion());
  return (
    <BaseScreen screenTitle={t('screens.medicareSupplement.title')} disableRefresh>
      <Column gap={16} p={20}>
        <Subheading>{t('global.medicareSupplementInsurancePlanNotice')}</Subheading>
        <Paragraph>{t('screens.medicareSupplement.disclaimer')}</Paragraph>
        <Paragraph>{t('screens.medicareSupplement.description', { planState })}</Paragraph>
      </Column>
    </BaseScreen>
  );
}

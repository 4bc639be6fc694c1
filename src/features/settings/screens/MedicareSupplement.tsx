import { useTranslation } from 'react-i18next';

import { getStateName } from '@core/config/region';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { GroupTitle } from '../components/GroupTitle';
import { usePlanRegion } from '../menu/usePlanRegion';

export function MedicareSupplement() {
  const { t } = useTranslation();
  const planState = getStateName(usePlanRegion());
  return (
    <BaseScreen screenTitle={t('screens.medicareSupplement.title')} disableRefresh>
      <Column gap={16} p={20}>
        <GroupTitle>{t('global.medicareSupplementInsurancePlanNotice')}</GroupTitle>
        <Paragraph>{t('screens.medicareSupplement.disclaimer')}</Paragraph>
        <Paragraph>{t('screens.medicareSupplement.description', { planState })}</Paragraph>
      </Column>
    </BaseScreen>
  );
}

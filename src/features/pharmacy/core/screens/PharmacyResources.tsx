import { useTranslation } from 'react-i18next';

import { regionSiteUrl } from '@core/config/region';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { openWebPage } from '@core/utils/deviceLinks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ListItem } from '@ui/components/ListItem';

import { useHomeDeliverySignOn } from '../signOn';
import { PHARMACY_BENEFIT_MANAGER_URL } from '../sites';

export function PharmacyResources() {
  const { t } = useTranslation();
  const regionSite = regionSiteUrl(useAppSelector(userPlanStateSelector));
  const openHomeDelivery = useHomeDeliverySignOn();
  const page = (url: string) => () => void openWebPage(url);

  const rows = [
    {
      id: 'express-scripts',
      title: t('screens.pharmacy.resources.expressScripts'),
      onPress: openHomeDelivery,
    },
    {
      id: 'faq-and-additional-resources',
      title: t('screens.pharmacy.resources.faqsAndAdditionalResources'),
      onPress: page(`${regionSite}/rx-drugs/pharmacy-and-prescription-plans/resources`),
    },
    {
      id: 'dictionary',
      title: t('screens.pharmacy.resources.dictionary'),
      onPress: page(`${PHARMACY_BENEFIT_MANAGER_URL}/en/learn/dictionary.html`),
    },
    {
      id: 'forms',
      title: t('screens.pharmacy.resources.forms'),
      onPress: page(`${PHARMACY_BENEFIT_MANAGER_URL}/en/forms.html`),
    },
  ].filter(({ onPress }) => onPress);

  return (
    <BaseScreen screenTitle={t('screens.pharmacy.resources.header')}>
      <ListItem
        isHeadline
        title={t('screens.pharmacy.resources.title')}
        testId="pharmacy-resources-title-testid"
      />
      {rows.map(({ id, ...row }, index) => (
        <ListItem
          key={id}
          {...row}
          isExternalLink
          firstInGroup={index === 0}
          testId={`pharmacy-resources-${id}-testid`}
        />
      ))}
    </BaseScreen>
  );
}

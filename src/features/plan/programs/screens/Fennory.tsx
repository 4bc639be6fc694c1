import { useTranslation } from 'react-i18next';

import { formattedAppAuthUrl } from '@core/api/headers';
import { useUserResource } from '@core/api/resourceHooks';
import { buildSsoHeader } from '@core/api/sso';
import { isSecureUrl } from '@core/config/webUrls';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { quillonSsoTokenSelector } from '@core/store/userSelectors';
import { BaseScreen } from '@ui/components/BaseScreen';
import { SuperscriptParagraph } from '@ui/components/SuperscriptParagraph';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { ExternalButton } from '../components/ExternalButton';
import { FennoryRibbon } from '../components/FennoryRibbon';

/** Introduces the wellness program and signs the member in to its site. */
export function Fennory() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const resource = useUserResource(RESOURCE_NAME.FENNORY_POLICY_SSO);
  const token = useAppSelector(quillonSsoTokenSelector);
  const screenTitle = t('screens.fennory.title');

  function openSite() {
    if (!resource?.link || !resource.name) return;
    const url = formattedAppAuthUrl(resource.link);
    if (!isSecureUrl(url)) return;
    navigation.navigate(DASHBOARD_ROUTE_NAMES.SSO_WEB_VIEW, {
      url,
      postObject: resource.name,
      headers: buildSsoHeader(token),
      authCookie: token,
      screenTitle,
    });
  }

  return (
    <BaseScreen disableRefresh screenTitle={screenTitle} screenBackgroundColor="$cardBackground">
      <Column flexGrow={1} alignItems="center" justifyContent="center" gap={16} p={24}>
        <FennoryRibbon />
        <SuperscriptParagraph
          role="heading"
          aria-level={2}
          fontSize={22}
          lineHeight={32}
          fontWeight="700"
          textAlign="center"
        >
          {t('screens.fennory.headline')}
        </SuperscriptParagraph>
        <Paragraph fontSize={18} textAlign="center">
          {t('screens.fennory.description')}
        </Paragraph>
      </Column>
      <Column gap={12} px={20} pb={24}>
        <ExternalButton buttonText={t('screens.fennory.cta')} testID="fennory-cta" onPress={openSite} />
        <Paragraph fontSize={14} lineHeight={18} color="$textGrayColor" textAlign="center">
          {t('screens.fennory.disclaimer')}
        </Paragraph>
      </Column>
    </BaseScreen>
  );
}

import { useTranslation } from 'react-i18next';

import { openInTab, WebView, type WebViewProps } from '@platform/webView/index.web';
import { Column } from '@ui/primitives/Box';

import { Link } from './Link';

/** A frame can't tell whether the partner's website refuses it, so there is always a way around it. */
export function PartnerPage(props: WebViewProps) {
  const { t } = useTranslation();
  return (
    <>
      <Column px={20} py={8} alignItems="flex-end">
        <Link externalLink onPress={() => openInTab(props)} testID="open-partner-page">
          {t('screens.ssoWebView.openInTab')}
        </Link>
      </Column>
      <WebView {...props} />
    </>
  );
}

import { useTranslation } from 'react-i18next';

import { openInTab, type PageRequest } from '@platform/webView';
import { Column } from '@ui/primitives/Box';

import { Link } from './Link';

/**
 * For a partner's site that refuses to load in a frame, or gets no cookies there. The app can't detect either, so the link
 * is always above the frame.
 */
export function OpenInTab(request: PageRequest) {
  const { t } = useTranslation();
  if (!openInTab) return null;
  return (
    <Column px={20} py={8} alignItems="flex-end">
      <Link externalLink onPress={() => openInTab?.(request)}>
        {t('screens.ssoWebView.openInTab')}
      </Link>
    </Column>
  );
}

import { useTranslation } from 'react-i18next';

import { openInTab, type PageRequest } from '@platform/webView';
import { Column } from '@ui/primitives/Box';

import { Link } from './Link';

/**
 * For a partner's site that refuses frames, or gets no cookies in one. The browser doesn't tell, so this is always above
 * the frame.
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

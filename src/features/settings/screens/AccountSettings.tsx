import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useFeedbackManager } from '@core/analytics/feedback';
import { openExternalApp } from '@core/config/deviceLinks';
import { corpStateSpecificUrls } from '@core/config/region';
import { useLogout } from '@features/session/public';
import { registerTexts } from '@resources/i18n';
import { settingsTexts } from '@resources/translations/screens/settings';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ListItem } from '@ui/components/ListItem';
import { Spinner } from '@ui/primitives/Spinner';

registerTexts({ screens: settingsTexts });

const legalPages = [
  { title: 'screens.account.legalAndPrivacy', url: 'legalAndPrivacyUrl', testId: 'legal-and-privacy' },
  { title: 'screens.account.mobileTermsOfUse', url: 'termsOfUseUrl', testId: 'mobile-terms-of-use' },
  {
    title: 'screens.account.nonDiscriminationNotice',
    url: 'nonDiscriminationNoticeUrl',
    testId: 'non-discrimination-notice',
  },
] as const;

export function AccountSettings() {
  const { t } = useTranslation();
  const { showFeedbackForm } = useFeedbackManager();
  const { logUserOut } = useLogout();
  const [isLeaving, setIsLeaving] = useState(false);
  const urls = corpStateSpecificUrls();

  /** Ending the session on the server can take a while. */
  const leave = () => {
    setIsLeaving(true);
    void logUserOut();
  };

  return (
    <BaseScreen screenTitle={t('screens.account.title')} disableRefresh>
      <ListItem isHeadline title={t('screens.account.helpAndSupport')} />
      <ListItem
        firstInGroup
        title={t('screens.account.leaveAppFeedback')}
        testId="account-settings-leave-feedback"
        onPress={showFeedbackForm}
      />
      <ListItem isHeadline title={t('screens.account.legalAndPolicies')} />
      {legalPages.map(({ title, url, testId }, index) => (
        <ListItem
          key={url}
          isExternalLink
          firstInGroup={index === 0}
          title={t(title)}
          testId={`account-settings-legal-and-policies-${testId}`}
          onPress={() => void openExternalApp(urls[url])}
        />
      ))}
      <Button
        variant="tertiary"
        buttonText={t('screens.account.logout')}
        buttonTextProps={{ fontWeight: '700' }}
        testID="account-settings-logout"
        icon={isLeaving && <Spinner size="small" />}
        disabled={isLeaving}
        aria-busy={isLeaving}
        onPress={leave}
        my="$4"
      />
    </BaseScreen>
  );
}

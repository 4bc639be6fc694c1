import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { isChatInProgress } from '@core/session/chat';
import { useLogout } from '@features/session/public';
import { showAlert } from '@platform/alerts';
import { Button } from '@ui/components/Button';
import { Spinner } from '@ui/primitives/Spinner';

export function LogoutButton() {
  const { t } = useTranslation();
  const { logUserOut } = useLogout();
  const [isLeaving, setIsLeaving] = useState(false);

  /** Ending the session on the server can take a while. */
  const leave = () => {
    setIsLeaving(true);
    void logUserOut();
  };

  /** Signing out ends the chat first, even if the sign-out then fails. */
  const confirmEndOfChat = () =>
    showAlert({
      title: t('screens.liveChat.liveChatWillEnd'),
      message: t('screens.liveChat.liveChatWillEndMessage'),
      buttons: [
        { text: t('screens.liveChat.logout'), onPress: leave },
        { text: t('screens.liveChat.staySignedIn'), style: 'cancel' },
      ],
    });

  return (
    <Button
      variant="tertiary"
      buttonText={t('screens.account.logout')}
      buttonTextProps={{ fontWeight: '700' }}
      testID="account-settings-logout"
      icon={isLeaving && <Spinner size="small" />}
      disabled={isLeaving}
      aria-busy={isLeaving}
      onPress={() => (isChatInProgress() ? confirmEndOfChat() : leave())}
      my="$4"
    />
  );
}

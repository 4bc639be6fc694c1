import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ANALYTICS_MESSAGE_ACTIONS, trackMessageCenterAction } from '@core/analytics/analytics';
import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';
import { Separator } from '@ui/primitives/Separator';

import { MESSAGE_CENTER_ROUTE_NAMES } from '../../routes';
import { MailboxError } from '../components/MailboxError';
import { Notice } from '../components/Notice';
import { ThreadHeader } from '../components/ThreadHeader';
import { ThreadMessages } from '../components/ThreadMessages';
import { acceptsReplies, getMessageThreadsAttachments, replySubject, selectThread } from '../selectors';
import type { MessageUi } from '../types';
import { useMessageActions } from '../useMessageActions';
import { useMessageCenterMessages } from '../useMessages';
import { returnToList, useNotice } from '../useNotice';

/** A thread. It is read from the cached mailbox, so it follows every optimistic update. */
export function MessageDetail({ navigation, route }: ScreenProps<'MessageDetail'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { messageId } = route.params;
  const { allMessages, canCompose, didSucceed, didFail, isLoading, callApi } = useMessageCenterMessages();
  const { header, items } = useMemo(() => selectThread(allMessages, messageId), [allMessages, messageId]);

  const { notice, showNotice } = useNotice();
  const { actions, isDeleting } = useMessageActions(showNotice);

  // While a deletion is pending, the thread may yet come back.
  const isGone = useIsFocused() && didSucceed && !header && !isDeleting;
  useEffect(() => {
    if (isGone) returnToList(navigation, notice);
  }, [isGone, navigation, notice]);

  const reply = ({ subject, from }: MessageUi) => {
    trackMessageCenterAction(ANALYTICS_MESSAGE_ACTIONS.REPLY);
    navigation.navigate(MESSAGE_CENTER_ROUTE_NAMES.NEW_MESSAGE, {
      originalMessageId: messageId,
      originalMessageSubject: replySubject(subject),
      originalMessageFrom: from,
    });
  };

  const placeholder = isLoading ? <LoadingScreen /> : didFail && <MailboxError onRetry={callApi} />;

  return (
    <BaseScreen
      hideBottomTabBar
      headerLeft={{
        icon: <ChevronIcon direction="left" size={30} />,
        element: <ScreenButtonText title={t('screens.messageDetail.headerLeft')} />,
        gap: 0,
        ml: -10,
        testID: 'navigate-back-btn',
        onPress: () => navigation.goBack(),
      }}
      stickyFooter={
        <Column pb={bottom}>
          <Notice text={notice} onClose={() => showNotice()} />
          {canCompose && header && acceptsReplies(header) ? (
            <Button
              testID="message-detail-reply-btn"
              mx={20}
              my={12}
              buttonText={t('screens.messageDetail.reply')}
              onPress={() => reply(header)}
            />
          ) : null}
          <LoadingOverlayModal
            isVisible={isDeleting}
            title={t('screens.messageCenter.messageActions.deletingMessage')}
          />
        </Column>
      }
    >
      {header ? (
        <Column testID="message-detail-screen" pb={16}>
          <ThreadHeader message={header} files={getMessageThreadsAttachments(items)} />
          <Separator />
          <ThreadMessages messages={items} actions={actions} />
        </Column>
      ) : (
        placeholder
      )}
    </BaseScreen>
  );
}

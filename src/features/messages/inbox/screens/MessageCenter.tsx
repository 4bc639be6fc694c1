import { useCallback, useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_MESSAGE_ACTIONS, trackMessageCenterAction } from '@core/analytics/analytics';
import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { IconButton } from '@ui/components/IconButton';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { EditIcon } from '@ui/icons/EditIcon';
import { MessagesEmptyPicture } from '@ui/pictures/MessagesEmptyPicture';
import { NoResultsPicture } from '@ui/pictures/NoResultsPicture';

import { MESSAGE_CENTER_ROUTE_NAMES } from '../../routes';
import { prepareSearch } from '../bodies';
import { MailboxError } from '../components/MailboxError';
import { MailboxHeader } from '../components/MailboxHeader';
import { MessageList } from '../components/MessageList';
import { Notice } from '../components/Notice';
import { SuggestedSearches } from '../components/Search';
import { MESSAGE_TYPE, type MessageType, type MessageUi } from '../types';
import { useMessageActions } from '../useMessageActions';
import { useMessageSearch } from '../useMessageSearch';
import { useMessageCenterMessages } from '../useMessages';
import { useNotice } from '../useNotice';

/** The inbox and the sent messages. */
export function MessageCenter({ navigation, route }: ScreenProps<'MessageCenterEntry'>) {
  const { t } = useTranslation();
  const [type, setType] = useState<MessageType>(MESSAGE_TYPE.inbox);
  const search = useMessageSearch();
  const { isActive, query, end: endSearch } = search;
  const { text, filter } = query;
  const mailbox = useMessageCenterMessages(type, text, filter === 'unread', filter === 'attachments');
  // A reload may take away the right to compose, and with it the way back from the sent messages.
  if (mailbox.didSucceed && !mailbox.canCompose && type !== MESSAGE_TYPE.inbox) setType(MESSAGE_TYPE.inbox);

  const { allMessages, isRefreshing, callApi } = mailbox;
  useEffect(() => (isActive ? prepareSearch(allMessages) : undefined), [allMessages, isActive]);

  const { notice, showNotice } = useNotice();
  const { toastMessage, toastMessageUID } = route.params ?? {};
  useEffect(() => showNotice(toastMessage), [showNotice, toastMessage, toastMessageUID]);

  const { actions, isDeleting } = useMessageActions(showNotice);

  const openThread = useCallback(
    ({ originalMsgId }: MessageUi) => {
      endSearch();
      navigation.navigate(MESSAGE_CENTER_ROUTE_NAMES.MESSAGE_DETAIL, { messageId: originalMsgId });
    },
    [endSearch, navigation],
  );
  const compose = () => {
    trackMessageCenterAction(ANALYTICS_MESSAGE_ACTIONS.CREATE);
    navigation.navigate(MESSAGE_CENTER_ROUTE_NAMES.NEW_MESSAGE);
  };

  const isSearching = isActive && mailbox.didSucceed;
  const showsSuggestions = isSearching && !search.hasQuery;
  const showsList = mailbox.hasMessages && !showsSuggestions;
  const refresh = useMemo(() => ({ refreshing: isRefreshing, onRefresh: callApi }), [callApi, isRefreshing]);

  const placeholder = () => {
    if (mailbox.isLoading) return <LoadingScreen testID="message-center-loading" />;
    if (mailbox.didFail) return <MailboxError onRetry={callApi} />;
    if (showsSuggestions) return <SuggestedSearches onChoose={search.setFilter} />;
    if (mailbox.noSearchResults && search.hasQuery) {
      return (
        <ErrorScreen
          image={<NoResultsPicture width={150} height={150} />}
          imageBottomSpacing={20}
          heading={t('screens.messageCenter.noMessages.noResultsFound')}
          text={t('screens.messageCenter.searchNoEmailFoundMsg')}
        />
      );
    }
    return mailbox.isEmpty && !text ? (
      <ErrorScreen
        testID="message-center-empty"
        image={<MessagesEmptyPicture width={150} height={150} />}
        imageBottomSpacing={20}
        heading={t('screens.messageCenter.noMessages.title', { context: type })}
        text={t('screens.messageCenter.noMessages.description', { context: type })}
      />
    ) : null;
  };

  return (
    <BaseScreen
      {...refresh}
      screenTitle={t('screens.messageCenter.title')}
      hideHeader={isSearching}
      hideBottomTabBar={isSearching}
      disableRefresh={isSearching}
      embedInScrollView={!showsList}
      customSubHeader={
        mailbox.didSucceed ? (
          <MailboxHeader
            search={search}
            type={mailbox.canCompose ? type : undefined}
            onTypeChange={setType}
          />
        ) : undefined
      }
      stickyFooter={
        <>
          {mailbox.didSucceed && mailbox.canCompose && !isSearching ? (
            <IconButton
              testID="messageCenter.createMessage"
              aria-label={t('screens.newMessage.title')}
              position="absolute"
              top={-70}
              right={20}
              backgroundColor="$primaryBlue"
              icon={<EditIcon color="$white" />}
              onPress={compose}
            />
          ) : null}
          <Notice text={notice} onClose={() => showNotice()} />
          <LoadingOverlayModal
            isVisible={isDeleting}
            title={t('screens.messageCenter.messageActions.deletingMessage')}
          />
        </>
      }
    >
      {showsList ? (
        <MessageList
          messages={mailbox.allCurrentMessages}
          resetKey={`${type}/${filter}/${text}`}
          refresh={refresh}
          actions={actions}
          onOpen={openThread}
        />
      ) : (
        placeholder()
      )}
    </BaseScreen>
  );
}

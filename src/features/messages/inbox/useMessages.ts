import { skipToken } from '@reduxjs/toolkit/query/react';
import { useCallback, useEffect, useEffectEvent, useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_SEARCH_TYPES, trackSearchEvent } from '@core/analytics/analytics';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { useAppDispatch } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import {
  messageCenterApi,
  useGetMessagesQuery,
  useGetNewMessageCategoriesQuery,
  useSendMessageMutation,
} from './api';
import { searchableTextOf } from './bodies';
import {
  selectAllInboxMessages,
  selectAllMessages,
  selectAllSentMessages,
  selectCanCompose,
  selectCategoriesUrl,
} from './selectors';
import { EVENT_TYPE, MESSAGE_TYPE, type MessageMutation, type MessageType, type MessageUi } from './types';

/** A search counts once its text has stayed the same for this many milliseconds. */
const settleTime = 750;

/** Returns a function that names the sender of the plan's messages by their event type. */
export function useConvertHeadlineMessage() {
  const { t } = useTranslation();
  return useMemo(() => {
    const headlines = new Map<string, string>([
      [EVENT_TYPE.campaign, t('components.messageSummary.campaign')],
      [EVENT_TYPE.newsUpdates, t('components.messageSummary.newsUpdate')],
      [EVENT_TYPE.system, t('components.messageSummary.system')],
    ]);
    const customerService = t('components.messageSummary.customerService');
    return (eventType: string) => headlines.get(eventType) ?? customerService;
  }, [t]);
}

function useSearch(messages: MessageUi[], searchText: string): MessageUi[] {
  const headlineOf = useConvertHeadlineMessage();
  const found = useMemo(() => {
    const term = searchText.toLowerCase();
    if (!term) return messages;
    return messages.filter(
      (message) =>
        headlineOf(message.eventType).toLowerCase().includes(term) ||
        searchableTextOf(message).includes(term),
    );
  }, [headlineOf, messages, searchText]);

  const report = useEffectEvent(() =>
    trackSearchEvent(searchText, found.length, ANALYTICS_SEARCH_TYPES.MESSAGE),
  );
  useEffect(() => {
    const timer = searchText ? setTimeout(() => report(), settleTime) : undefined;
    return () => clearTimeout(timer);
  }, [searchText]);

  return found;
}

/** The mailbox. The list, thread and compose screens share its one cache entry. */
export function useMessageCenterMessages(
  type: MessageType = MESSAGE_TYPE.inbox,
  searchText = '',
  unreadOnly = false,
  attachmentsOnly = false,
) {
  const link = useUserResourceLink(RESOURCE_NAME.UIB_RECEIVE_MESSAGE);
  const query = useGetMessagesQuery(link ? { getMessagesUrl: link } : skipToken);
  const { data, isLoading, isError, refetch } = useQueryResult(query);
  const didSucceed = !!data && !isError;

  const allMessages = useMemo(() => selectAllMessages(data?.messages), [data]);
  const ofType = useMemo(
    () => (type === MESSAGE_TYPE.inbox ? selectAllInboxMessages : selectAllSentMessages)(data?.messages),
    [data, type],
  );
  const found = useSearch(ofType, searchText);
  const allCurrentMessages = useMemo(
    () =>
      found.filter(
        ({ isUnread, hasAttachment }) => (isUnread || !unreadOnly) && (hasAttachment || !attachmentsOnly),
      ),
    [attachmentsOnly, found, unreadOnly],
  );

  return {
    isLoading,
    didFail: isError,
    didSucceed,
    isEmpty: didSucceed && ofType.length === 0,
    isRefreshing: query.isFetching && !isLoading,
    hasMessages: didSucceed && allCurrentMessages.length > 0,
    noSearchResults: didSucceed && allCurrentMessages.length === 0,
    allCurrentMessages,
    allMessages,
    canCompose: selectCanCompose(data),
    categoriesURL: selectCategoriesUrl(data),
    callApi: refetch,
  };
}

export function useNewMessageCategories() {
  const { categoriesURL: url, isLoading, callApi } = useMessageCenterMessages();
  const query = useGetNewMessageCategoriesQuery(url ? { getNewMessageCategoriesUrl: url } : skipToken);
  const categories = useQueryResult(query);
  return {
    data: categories.data,
    isLoading: isLoading || categories.isLoading,
    isError: !isLoading && categories.isError,
    refetch: url ? categories.refetch : callApi,
  };
}

export function useSendMessageApi() {
  const newMessageURL = useUserResourceLink(RESOURCE_NAME.UIB_CREATE_MESSAGE) ?? '';
  const [send, state] = useSendMessageMutation();
  return {
    ...state,
    sendMessage: (upload: { formData: FormData; timeout: number }) => send({ ...upload, newMessageURL }),
  };
}

/** The function returns the running update, or undefined if the member may not update messages. */
export function useUpdateMessageApi() {
  const dispatch = useAppDispatch();
  const updateMessageApiUrl = useUserResourceLink(RESOURCE_NAME.UIB_UPDATE);
  const getMessagesUrl = useUserResourceLink(RESOURCE_NAME.UIB_RECEIVE_MESSAGE) ?? '';
  return useCallback(
    (update: { message: MessageUi; mutationType: MessageMutation }) => {
      if (!updateMessageApiUrl) return undefined;
      // Not the mutation hook: updates overlap, and their progress needn't re-render the list.
      const request = { ...update, updateMessageApiUrl, getMessagesUrl };
      return dispatch(messageCenterApi.endpoints.updateMessage.initiate(request, { track: false }));
    },
    [dispatch, getMessagesUrl, updateMessageApiUrl],
  );
}

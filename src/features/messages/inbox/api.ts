import { commonApi } from '@core/api/commonApi';
import { idOf, recordsOf, withTexts, type ServerId } from '@core/api/normalize';
import { LONGEST_READ_LAG } from '@core/config/constants';
import { createSignInGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';
import { oncePer } from '@core/utils/oncePer';

import {
  MESSAGE_MUTATIONS,
  MESSAGE_STATUS,
  type MessageCategoriesResponse,
  type MessageCenterMessage,
  type MessageListResponse,
  type MessageMutation,
  type MessageUi,
} from './types';

interface UpdateRequest {
  message: Pick<MessageUi, 'msgId' | 'eventType'>;
  updateMessageApiUrl: string;
  getMessagesUrl: string;
  mutationType: MessageMutation;
}

const tag = 'MessageCenterMessage';

// prettier-ignore
const textFields = [
  'responseType', 'viewFlag', 'atchFlag', 'eventType', 'msgSubject', 'msgSubjectLine', 'msgBody', 'createdAt', 'groupNbr', 'caseNbr', 'subscriberNbr',
] as const;

const normalizeMessage = (message: MessageCenterMessage): MessageCenterMessage => ({
  ...withTexts(message, ...textFields),
  msgId: idOf(message.msgId),
  originalMsgId: idOf(message.originalMsgId),
  replyChain: Array.isArray(message.replyChain) ? message.replyChain.map(idOf) : [],
  attachments: recordsOf(message.attachments)
    .map((attachment) => ({ ...withTexts(attachment, 'fileName'), docId: idOf(attachment.docId) }))
    .filter(({ fileName }) => fileName),
});

/** Rows and updates go by id, so each message needs one of its own. */
function normalizeMessages(records: MessageCenterMessage[]): MessageCenterMessage[] {
  const ids = new Set<string>();
  return recordsOf(records)
    .map(normalizeMessage)
    .filter(({ msgId }) => msgId !== '' && !ids.has(String(msgId)) && ids.add(String(msgId)));
}

const updateFlags = {
  [MESSAGE_MUTATIONS.MARK_AS_READ]: { [MESSAGE_STATUS.read]: 'Y' },
  [MESSAGE_MUTATIONS.MARK_AS_UNREAD]: { [MESSAGE_STATUS.read]: 'N' },
  [MESSAGE_MUTATIONS.DELETE]: { [MESSAGE_STATUS.delete]: 'Y' },
};

type ListPatch = (list: MessageListResponse) => MessageListResponse;

/** What an update changes in the list. It goes by message id, because the list may be reloaded meanwhile. */
function patchOf(msgId: ServerId, mutationType: MessageMutation): ListPatch {
  const isUpdated = (message: MessageCenterMessage) => message.msgId === msgId;
  if (mutationType === MESSAGE_MUTATIONS.DELETE) {
    return (list) => ({ ...list, messages: list.messages.filter((message) => !isUpdated(message)) });
  }
  const viewFlag = mutationType === MESSAGE_MUTATIONS.MARK_AS_READ ? 'Y' : 'N';
  // Once per message, so that its row doesn't render again when the patch is applied again.
  const update = oncePer((message: MessageCenterMessage) => ({ ...message, viewFlag }));
  return (list) => ({
    ...list,
    messages: list.messages.map((message) => (isUpdated(message) ? update(message) : message)),
  });
}

interface MessageUpload {
  formData: FormData;
  newMessageURL: string;
  /** In milliseconds. */
  timeout: number;
}

/** The list as the server last sent it. */
let receivedList: MessageListResponse | undefined;

interface ListUpdate {
  patch: ListPatch;
  /** In milliseconds; undefined while the update is in flight. */
  savedAt?: number;
}

/** The member's updates, in her order, that `receivedList` may not include. The cached list shows them, too. */
const updates = new Set<ListUpdate>();

/** The latest update of each message. The next one waits for it, so that it can't be overtaken on the server. */
const lastUpdates = new Map<ServerId, Promise<unknown>>();

registerMemberData(() => {
  receivedList = undefined;
  updates.clear();
  lastUpdates.clear();
});

const withUpdates = (list: MessageListResponse): MessageListResponse =>
  // Frozen, or Immer would walk through the whole mailbox to freeze it.
  Object.freeze([...updates].reduce((latest, { patch }) => patch(latest), list));

const listApi = commonApi('messageCenter', { tagTypes: [tag] }).injectEndpoints({
  endpoints: (build) => ({
    getMessages: build.query<MessageListResponse, { getMessagesUrl: string }>({
      async queryFn({ getMessagesUrl }, _api, _options, baseQuery) {
        const latestIncluded = Date.now() - LONGEST_READ_LAG;
        const included = [...updates].filter(({ savedAt = Infinity }) => savedAt < latestIncluded);
        const { data, error } = await baseQuery({ url: getMessagesUrl, method: 'POST', body: {} });
        if (error) return { error };
        included.forEach((update) => updates.delete(update));
        const response = data as MessageListResponse;
        receivedList = { ...response, messages: normalizeMessages(response.messages) };
        return { data: withUpdates(receivedList) };
      },
      providesTags: [tag],
    }),
  }),
});

export const messageCenterApi = listApi.injectEndpoints({
  endpoints: (build) => ({
    getNewMessageCategories: build.query<MessageCategoriesResponse, { getNewMessageCategoriesUrl: string }>({
      query: ({ getNewMessageCategoriesUrl: url }) => ({
        url,
        headers: { redirectURI: '/{mid}/categories' },
      }),
      transformResponse: ({ categories }: MessageCategoriesResponse) => ({
        categories: recordsOf(categories)
          .map((category) => withTexts(category, 'label'))
          .filter(({ label }) => label),
      }),
    }),

    sendMessage: build.mutation<unknown, MessageUpload>({
      query: ({ formData, newMessageURL, timeout }) => ({
        url: newMessageURL,
        method: 'POST',
        timeout,
        body: formData,
        // The transport adds the boundary.
        headers: { 'Content-Type': 'multipart/form-data' },
      }),
      // Also after an error: the message may have arrived although the response didn't.
      invalidatesTags: [tag],
    }),

    updateMessage: build.mutation<unknown, UpdateRequest>({
      async queryFn(
        { message: { msgId, eventType }, updateMessageApiUrl, mutationType },
        _api,
        _options,
        baseQuery,
      ) {
        const stillSignedIn = createSignInGuard();
        // A deletion is final in any order, and the member can't do anything else until it ends.
        const isDeletion = mutationType === MESSAGE_MUTATIONS.DELETE;
        const previous = isDeletion ? undefined : lastUpdates.get(msgId);
        const update = Promise.resolve(previous).then(() =>
          stillSignedIn()
            ? baseQuery({
                url: updateMessageApiUrl,
                method: 'POST',
                body: { msgId, eventType, ...updateFlags[mutationType] },
              })
            : { error: { message: 'The session has ended.' } },
        );
        // A deletion can fail while an earlier update still runs.
        if (!isDeletion) lastUpdates.set(msgId, update);
        return update;
      },
      async onQueryStarted({ message, getMessagesUrl, mutationType }, { dispatch, queryFulfilled }) {
        const update: ListUpdate = { patch: patchOf(message.msgId, mutationType) };
        const showUpdates = () => {
          if (!receivedList) return;
          const list = withUpdates(receivedList);
          dispatch(listApi.util.updateQueryData('getMessages', { getMessagesUrl }, () => list));
        };

        updates.add(update);
        showUpdates();
        try {
          await queryFulfilled;
          update.savedAt = Date.now();
        } catch {
          updates.delete(update);
          showUpdates();
        }
      },
    }),
  }),
});

export const { useGetMessagesQuery, useGetNewMessageCategoriesQuery, useSendMessageMutation } =
  messageCenterApi;

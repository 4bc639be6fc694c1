import { commonApi } from '@core/api/commonApi';
import { idOf, recordsOf, withTexts, type ServerId } from '@core/api/normalize';
import { createRecentSaves } from '@core/api/recentSaves';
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

/** The list without the updates in flight, which the cached list already shows. */
let savedList: MessageListResponse | undefined;

/** The updates in flight, in the order in which the member made them. */
const pending = new Set<ListPatch>();

const saves = createRecentSaves<MessageListResponse>();

/** The latest update of each message. The next one waits for it, so that it can't be overtaken on the server. */
const lastUpdates = new Map<ServerId, Promise<unknown>>();

registerMemberData(() => {
  savedList = undefined;
  pending.clear();
  lastUpdates.clear();
});

const withPending = (list: MessageListResponse): MessageListResponse =>
  // Frozen, or Immer would walk through the whole mailbox to freeze it.
  Object.freeze([...pending].reduce((latest, patch) => patch(latest), list));

const listApi = commonApi('messageCenter', { tagTypes: [tag] }).injectEndpoints({
  endpoints: (build) => ({
    getMessages: build.query<MessageListResponse, { getMessagesUrl: string }>({
      async queryFn({ getMessagesUrl }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({ url: getMessagesUrl, method: 'POST', body: {} });
        if (error) return { error };
        const response = data as MessageListResponse;
        savedList = saves.applyTo({ ...response, messages: normalizeMessages(response.messages) });
        return { data: withPending(savedList) };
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
        const patch = patchOf(message.msgId, mutationType);
        const showPending = () => {
          if (!savedList) return;
          const list = withPending(savedList);
          dispatch(listApi.util.updateQueryData('getMessages', { getMessagesUrl }, () => list));
        };

        pending.add(patch);
        showPending();
        const isSaved = await queryFulfilled.then(
          () => true,
          () => false,
        );
        // After a plan switch, it is no longer pending.
        if (!pending.delete(patch)) return;
        if (isSaved) {
          saves.add(patch);
          savedList &&= patch(savedList);
        } else showPending();
      },
    }),
  }),
});

export const { useGetMessagesQuery, useGetNewMessageCategoriesQuery, useSendMessageMutation } =
  messageCenterApi;

import { commonApi } from '@core/api/commonApi';
import { idOf, recordsOf, withTexts, type ServerId } from '@core/api/normalize';
import { createPlanGuard, createSignInGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';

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
  'eventType', 'msgSubject', 'msgSubjectLine', 'msgBody', 'createdAt', 'groupNbr', 'caseNbr', 'subscriberNbr',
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

interface Update {
  msgId: ServerId;
  apply: ListPatch;
  undo: ListPatch;
}

/**
 * An optimistic update and its undo. Both go by message id: RTK Query's own undo goes by position, which is wrong
 * once another update or a reload has changed the list.
 */
function updateOf(
  before: MessageCenterMessage[],
  msgId: ServerId,
  mutationType: MessageMutation,
): Update | undefined {
  const position = before.findIndex((message) => message.msgId === msgId);
  const original = before[position];
  if (!original) return undefined;

  const setViewFlag =
    (viewFlag?: string): ListPatch =>
    (list) => ({
      ...list,
      messages: list.messages.map((message) =>
        message.msgId === msgId ? { ...message, viewFlag } : message,
      ),
    });
  const remove: ListPatch = (list) => ({
    ...list,
    messages: list.messages.filter((message) => message.msgId !== msgId),
  });
  const restore: ListPatch = (list) => {
    if (list.messages.some((message) => message.msgId === msgId)) return list;
    const later = new Set(before.slice(position + 1).map((message) => message.msgId));
    const next = list.messages.findIndex((message) => later.has(message.msgId));
    const messages = [...list.messages];
    messages.splice(next < 0 ? messages.length : next, 0, original);
    return { ...list, messages };
  };

  if (mutationType === MESSAGE_MUTATIONS.DELETE) return { msgId, apply: remove, undo: restore };
  const viewFlag = mutationType === MESSAGE_MUTATIONS.MARK_AS_READ ? 'Y' : 'N';
  return { msgId, apply: setViewFlag(viewFlag), undo: setViewFlag(original.viewFlag) };
}

interface MessageUpload {
  formData: FormData;
  newMessageURL: string;
  /** In milliseconds. */
  timeout: number;
}

/** The updates in flight, in the order in which the member made them. */
const pending = new Set<Update>();

/** The latest update of each message. The next one waits for it, so that it can't be overtaken on the server. */
const lastUpdates = new Map<ServerId, Promise<unknown>>();

registerMemberData(() => {
  pending.clear();
  lastUpdates.clear();
});

/** For each list request in flight, the updates that its response may not include yet. */
const missedUpdates = new Set<Set<Update>>();

const listApi = commonApi('messageCenter', { tagTypes: [tag] }).injectEndpoints({
  endpoints: (build) => ({
    getMessages: build.query<MessageListResponse, { getMessagesUrl: string }>({
      async queryFn({ getMessagesUrl }, _api, _options, baseQuery) {
        const missed = new Set(pending);
        missedUpdates.add(missed);
        const { data, error } = await baseQuery({ url: getMessagesUrl, method: 'POST', body: {} });
        missedUpdates.delete(missed);
        if (error) return { error };
        const response = data as MessageListResponse;
        const list = { ...response, messages: normalizeMessages(response.messages) };
        // Frozen, or Immer would walk through the whole mailbox to freeze it.
        return { data: Object.freeze([...missed].reduce((latest, { apply }) => apply(latest), list)) };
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
        const previous = mutationType === MESSAGE_MUTATIONS.DELETE ? undefined : lastUpdates.get(msgId);
        const update = Promise.resolve(previous).then(() =>
          stillSignedIn()
            ? baseQuery({
                url: updateMessageApiUrl,
                method: 'POST',
                body: { msgId, eventType, ...updateFlags[mutationType] },
              })
            : { error: { message: 'The session has ended.' } },
        );
        lastUpdates.set(msgId, update);
        return update;
      },
      async onQueryStarted(
        { message, getMessagesUrl, mutationType },
        { dispatch, getState, queryFulfilled },
      ) {
        const readList = () => listApi.endpoints.getMessages.select({ getMessagesUrl })(getState()).data;
        const update = updateOf(readList()?.messages ?? [], message.msgId, mutationType);
        if (!update) return;
        const stillSamePlan = createPlanGuard();
        const patchList = (patch: ListPatch) => {
          const list = readList();
          if (!list || !stillSamePlan()) return;
          dispatch(listApi.util.updateQueryData('getMessages', { getMessagesUrl }, () => patch(list)));
        };

        pending.add(update);
        missedUpdates.forEach((missed) => missed.add(update));
        patchList(update.apply);
        try {
          await queryFulfilled;
        } catch {
          missedUpdates.forEach((missed) => missed.delete(update));
          const [first, next] = [...pending].filter(({ msgId }) => msgId === update.msgId);
          if (first === update && next) {
            // The list already shows the next update of the message. If that fails too, both have to be undone.
            const { undo } = next;
            next.undo = (list) => update.undo(undo(list));
          } else patchList(update.undo);
        }
        pending.delete(update);
      },
    }),
  }),
});

export const { useGetMessagesQuery, useGetNewMessageCategoriesQuery, useSendMessageMutation } =
  messageCenterApi;

import { isSameId, textOrEmpty, type ServerId } from '@core/api/normalize';
import { oncePer } from '@core/utils/oncePer';
import { tryDecodeBase64 } from '@core/utils/text';
import type { CoverageRecord } from '@features/plan/coverage/public';

import {
  EVENT_TYPE,
  MESSAGE_TYPE,
  type MessageCategory,
  type MessageCenterMessage,
  type MessageListResponse,
  type MessageUi,
  type ThreadAttachment,
} from './types';

/** An update changes one record. The others keep their identity, so they aren't decoded or rendered again. */
export const getMessageUi = oncePer((record: MessageCenterMessage): MessageUi => {
  let body: string | null | undefined;
  return {
    msgId: record.msgId,
    originalMsgId: record.originalMsgId || record.msgId,
    replyChain: record.replyChain,
    responseType: record.responseType,
    createdAt: record.createdAt,
    groupNbr: record.groupNbr,
    caseNbr: record.caseNbr,
    subscriberNbr: record.subscriberNbr,
    _links: record._links,
    subject: record.msgSubjectLine ?? '',
    from: record.msgSubject ?? '',
    get body() {
      if (body === undefined) body = tryDecodeBase64(record.msgBody);
      return body;
    },
    eventType: record.eventType?.toUpperCase() ?? EVENT_TYPE.unknown,
    attachments: record.attachments ?? [],
    hasAttachment: record.atchFlag === 'Y',
    isUnread: record.responseType === MESSAGE_TYPE.inbox && record.viewFlag !== 'Y',
  };
});

type Records = readonly MessageCenterMessage[];

export const isSent = ({ responseType }: MessageUi): boolean => responseType === MESSAGE_TYPE.sent;

export const selectAllMessages = (records: Records = []): MessageUi[] => records.map(getMessageUi);

export const selectAllInboxMessages = (records?: Records): MessageUi[] =>
  selectAllMessages(records).filter(({ responseType }) => responseType === MESSAGE_TYPE.inbox);

export const selectAllSentMessages = (records?: Records): MessageUi[] =>
  selectAllMessages(records).filter(isSent);

export const selectCategoriesUrl = (list?: MessageListResponse): string =>
  textOrEmpty(list?._links?.categories?.href);

export const selectCanCompose = (list?: MessageListResponse): boolean =>
  selectCategoriesUrl(list) !== '' &&
  !list?._links?.NonSecureMessageURL &&
  ![list?.isDentalOnlyMember, list?.isLaborAccountMember, list?.isSuppressedByAccountNumber].includes(true);

export const selectAllMessageCategories = (categories: readonly MessageCategory[] = []) =>
  categories.map(({ sequence, label }) => ({ id: sequence, label, value: label }));

/** The plan that a message is about: the main plan of the first policy. */
export function selectMessageCenterCoverages([policy]: readonly (CoverageRecord | undefined)[] = []) {
  const plan = policy?.medical ?? policy?.prescriptionDrug ?? policy?.dental ?? policy?.vision;
  return {
    planName: plan?.planName ?? '',
    subscriberNumber: plan?.planInfo?.idNumber ?? '',
    groupNumber: plan?.planInfo?.groupNumber ?? '',
  };
}

const announcements: string[] = [EVENT_TYPE.campaign, EVENT_TYPE.newsUpdates, EVENT_TYPE.system];

export const cannotMarkMessageAsRead = (message: MessageUi): boolean =>
  isSent(message) || announcements.includes(message.eventType);

export const getMessageThreadsAttachments = (thread: readonly MessageUi[]): ThreadAttachment[] =>
  thread.flatMap(({ attachments, msgId, _links }) =>
    attachments.map((attachment) => ({
      ...attachment,
      msgId,
      href: textOrEmpty(_links?.retrieveAttachments?.href),
    })),
  );

const timeOf = ({ createdAt = '' }: MessageUi) => Date.parse(createdAt) || 0;

/** A thread's messages, latest first, and the message that its header shows. */
export const selectThread = (messages: readonly MessageUi[], threadId: ServerId) => ({
  header: messages.find(({ msgId, originalMsgId, replyChain = [] }) =>
    [msgId, originalMsgId, ...replyChain].some((id) => isSameId(id, threadId)),
  ),
  items: messages
    .filter(({ originalMsgId }) => isSameId(originalMsgId, threadId))
    .sort((a, b) => timeOf(b) - timeOf(a)),
});

export const acceptsReplies = ({ eventType }: MessageUi): boolean =>
  eventType === EVENT_TYPE.clinical || eventType === EVENT_TYPE.nonClinical;

export const replySubject = (subject: string): string =>
  subject.startsWith('Re: ') ? subject : `Re: ${subject}`;

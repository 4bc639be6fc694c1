import type { ServerId } from '@core/api/normalize';

/** Directions are named from the plan's side. */
export const MESSAGE_TYPE = { inbox: 'OUT', sent: 'IN' } as const;
export type MessageType = (typeof MESSAGE_TYPE)[keyof typeof MESSAGE_TYPE];

/** The names of the flags in an update request. */
export const MESSAGE_STATUS = { read: 'isViewed', delete: 'isDeleted' } as const;

export const EVENT_TYPE = {
  claimLetter: 'ClaimLetter',
  COB: 'COB',
  campaign: 'CAMPAIGN',
  newsUpdates: 'NEWS_UPDATE',
  system: 'SYSTEM',
  clinical: 'CLINICAL',
  nonClinical: 'NON-CLINICAL',
  unknown: '',
} as const;

export const MESSAGE_MUTATIONS = {
  DELETE: 'Delete',
  MARK_AS_READ: 'MarkAsRead',
  MARK_AS_UNREAD: 'MarkAsUnread',
} as const;
export type MessageMutation = (typeof MESSAGE_MUTATIONS)[keyof typeof MESSAGE_MUTATIONS];

type Link = { href?: string } | null;

export interface MessageAttachment {
  fileName: string;
  docId: ServerId;
}

export interface MessageCenterMessage {
  msgId: ServerId;
  /** The id of the thread's first message; absent on that message itself. */
  originalMsgId?: ServerId;
  /** The ids of earlier messages in the thread. */
  replyChain?: ServerId[];
  /** One of `MESSAGE_TYPE`. */
  responseType?: string;
  eventType?: string;
  /** The correspondent: the category that the thread was addressed to. */
  msgSubject?: string;
  msgSubjectLine?: string;
  /** HTML in UTF-8, Base64-encoded. */
  msgBody?: string;
  createdAt?: string;
  /** "Y" once read. */
  viewFlag?: string;
  /** "Y" with attachments. */
  atchFlag?: string;
  attachments?: MessageAttachment[];
  groupNbr?: string;
  caseNbr?: string;
  subscriberNbr?: string;
  _links?: { retrieveAttachments?: Link } | null;
}

export interface MessageListResponse {
  /** Inbox and sent messages together. */
  messages: MessageCenterMessage[];
  _links?: { categories?: Link; NonSecureMessageURL?: Link } | null;
  isDentalOnlyMember?: boolean;
  isLaborAccountMember?: boolean;
  isSuppressedByAccountNumber?: boolean;
}

export interface MessageCategory {
  sequence?: string | number;
  label: string;
}

export interface MessageCategoriesResponse {
  categories: MessageCategory[];
}

export interface MessageUi extends Pick<
  MessageCenterMessage,
  'msgId' | 'replyChain' | 'responseType' | 'createdAt' | 'groupNbr' | 'caseNbr' | 'subscriberNbr' | '_links'
> {
  /** Names the thread, also on its first message. */
  originalMsgId: ServerId;
  subject: string;
  from: string;
  /** Untrusted HTML, decoded when it is first read. Null if it isn't valid Base64. */
  readonly body: string | null;
  /** In upper case. */
  eventType: string;
  attachments: MessageAttachment[];
  hasAttachment: boolean;
  isUnread: boolean;
}

export interface ThreadAttachment extends MessageAttachment {
  /** Where the attachments of its message are downloaded. */
  href: string;
  msgId: ServerId;
}

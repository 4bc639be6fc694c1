import type { ServerId } from '@core/api/normalize';
import type { Nested } from '@core/navigation/routes';

export const MESSAGE_CENTER_ROUTE_NAMES = {
  MESSAGE_CENTER_ENTRY: 'MessageCenterEntry',
  NEW_MESSAGE: 'NewMessage',
  MESSAGE_DETAIL: 'MessageDetail',
  ATTACHMENT_ERROR: 'AttachmentError',
} as const;

export const LIVE_CHAT_ROUTE_NAMES = { LIVE_CHAT: 'LiveChat', PRE_CHAT: 'PreChat' } as const;

/** The help topics that another area can preselect in the pre-chat form. */
export const CHAT_OPTIONS = { CLAIMS: 'Claims', REQUEST_ID_CARD: 'Request ID Card' } as const;

export type ChatOption = (typeof CHAT_OPTIONS)[keyof typeof CHAT_OPTIONS];

export type MessageCenterRoutes = {
  /** A new `toastMessageUID` shows the same message again. */
  MessageCenterEntry: { toastMessage?: string; toastMessageUID?: string } | undefined;
  /** A reply has all three params. */
  NewMessage:
    | { originalMessageId?: ServerId; originalMessageSubject?: string; originalMessageFrom?: string }
    | undefined;
  /** `messageId` is the id of the thread's first message. */
  MessageDetail: { messageId: ServerId };
  AttachmentError: {
    messageSubject: string;
    msgId: ServerId;
    fileName: string;
    docId: ServerId;
    messageAttachmentUrl: string;
  };
};

export type LiveChatRoutes = {
  LiveChat: undefined;
  PreChat: { chatOption?: ChatOption } | undefined;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends MessageCenterRoutes, LiveChatRoutes {
    MessageCenter: Nested<MessageCenterRoutes>;
    LiveChatEntry: Nested<LiveChatRoutes>;
    PreChatForm: Nested<LiveChatRoutes>;
    PostChatSurvey: undefined;
    ContactUs: undefined;
  }
}

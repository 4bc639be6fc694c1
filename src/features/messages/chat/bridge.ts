import { CHAT_EVENT_TYPE, ChatModule, emitter } from '@platform/chat';

export const endChat = (): void => ChatModule.endChat();

export const onSessionStateChange = (handler: (state: string) => void): void => {
  emitter.addListener(CHAT_EVENT_TYPE.SESSION_STATE, ({ sessionState }) => handler(sessionState));
};

export const onSessionInfoReceived = (handler: (sessionId: string) => void): void => {
  emitter.addListener(CHAT_EVENT_TYPE.SESSION_INFO, ({ sessionId }) => handler(sessionId));
};

export const onSessionError = (handler: (error: unknown) => void): void => {
  emitter.addListener(CHAT_EVENT_TYPE.SESSION_ERROR, ({ liveChatError }) => handler(liveChatError));
};

export const onSessionEnded = (handler: (endReason: string) => void): void => {
  emitter.addListener(CHAT_EVENT_TYPE.SESSION_ENDED, ({ endReason }) => {
    handler(endReason);
    endChat();
  });
};

export const removeAllListeners = (): void =>
  Object.values(CHAT_EVENT_TYPE).forEach((type) => emitter.removeAllListeners(type));

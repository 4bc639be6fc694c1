/** Signing out ends a running chat by itself (`closeChat` in `core/session/chat`). */
export { endChat } from './bridge';
export { removeChatEventListeners } from './chatSession';
export { chatSessionStore, useChatInProgress } from './chatSessionStore';

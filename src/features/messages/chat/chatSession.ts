import { registerChat } from '@core/session/chat';
import { whenUncovered } from '@ui/navigation/whenUncovered';

import {
  endChat,
  onSessionEnded,
  onSessionError,
  onSessionInfoReceived,
  onSessionStateChange,
  removeAllListeners,
} from './bridge';
import { chatSessionStore } from './chatSessionStore';

interface ChatSessionOptions {
  /** Starts the chat module's session. */
  start: () => Promise<void>;
  surveyUrl?: string;
  /** Opens the survey. Called once no dialog or sheet is open. */
  onSurvey: () => void;
  onNoAgents: () => void;
  onError: () => void;
}

const session = chatSessionStore.getState;

/** Identifies the chat that is starting or running. */
let current: symbol | undefined;

let cancelSurvey: (() => void) | undefined;

export function removeChatEventListeners(): void {
  current = undefined;
  cancelSurvey?.();
  // The function refers to what the member entered before the chat, which must not stay in memory.
  cancelSurvey = undefined;
  removeAllListeners();
  session().clearChatSessionStore();
}

/** Replaces the previous chat's listeners. They outlive the pre-chat screen, as the conversation does. */
function listen({ onSurvey, onNoAgents, onError }: ChatSessionOptions) {
  onSessionStateChange(session().addChatSessionState);
  onSessionInfoReceived(session().setChatId);
  onSessionError(() => {
    current = undefined;
    session().clearChatSessionStore();
    onError();
  });
  onSessionEnded((endReason) => {
    current = undefined;
    // Ending the native session may report the end once more.
    removeAllListeners();
    session().setChatInProgress(false);
    if (session().displayPostChatSurvey(endReason)) {
      cancelSurvey = whenUncovered(onSurvey);
      return;
    }
    if (endReason === 'NoAgentsAvailable') onNoAgents();
    session().clearChatSessionStore();
  });
}

/**
 * Resolves to false if the chat was closed, ended or replaced by another while it was starting. Rejects like `start`.
 */
export async function startChatSession(options: ChatSessionOptions): Promise<boolean> {
  removeChatEventListeners();
  const chat = (current = Symbol('chat'));
  session().setPostChatSurveyUrl(options.surveyUrl);
  listen(options);
  try {
    await options.start();
  } catch (failure) {
    if (current !== chat) return false;
    removeChatEventListeners();
    throw failure;
  }
  if (current === chat) session().setChatInProgress(true);
  // The chat was closed while it was starting, when the chat module may not have had a session to end yet.
  else if (!current) endChat();
  return current === chat;
}

registerChat({
  isRunning: () => session().chatInProgress,
  close() {
    const isActive = current !== undefined;
    removeChatEventListeners();
    if (isActive) endChat();
  },
});

import { initialApiState, makeApiRequest, type ApiStoreState } from '@core/api/requestStore';
import { createMemberStore } from '@core/session/memberStore';

import type { SurveyResponse } from './types';

interface ChatSession {
  /** Every state that the chat module has reported since the store was last cleared. */
  chatSessionStates: ReadonlySet<string>;
  /** Contains "{chatId}" until the session id is known. */
  postChatSurveyUrl?: string;
  chatInProgress: boolean;
}

interface ChatSessionStore extends ChatSession, ApiStoreState<SurveyResponse> {
  setChatId: (chatId: string) => void;
  addChatSessionState: (state: string) => void;
  /** Only a conversation that took place and was ended by one of its sides gets a survey. */
  displayPostChatSurvey: (endReason: string) => boolean;
  setPostChatSurveyUrl: (url: string | undefined) => void;
  setChatInProgress: (chatInProgress: boolean) => void;
  clearChatSessionStore: () => void;
}

export const initialChatSessionState = {
  ...initialApiState,
  chatSessionStates: new Set<string>(),
  postChatSurveyUrl: undefined,
  chatInProgress: false,
};

export const chatSessionStore = createMemberStore<ChatSessionStore>(
  (set, get) => ({
    ...initialChatSessionState,
    setChatId: (chatId) =>
      set({ postChatSurveyUrl: get().postChatSurveyUrl?.replace('{chatId}', encodeURIComponent(chatId)) }),
    addChatSessionState: (state) => set({ chatSessionStates: new Set(get().chatSessionStates).add(state) }),
    displayPostChatSurvey: (endReason) =>
      ['EndedByAgent', 'EndedByClient'].includes(endReason) &&
      ['Connected', 'Ending'].every((state) => get().chatSessionStates.has(state)),
    setPostChatSurveyUrl: (postChatSurveyUrl) => set({ postChatSurveyUrl }),
    setChatInProgress: (chatInProgress) => set({ chatInProgress }),
    callApi: (request) => makeApiRequest(request, get, set),
    clearChatSessionStore: () => set(initialChatSessionState),
  }),
  { survivesPlanSwitch: true },
);

export const useChatInProgress = (): boolean => chatSessionStore((state) => state.chatInProgress);

import { useConversationPage } from './conversationPage';
import { CHAT_EVENT_TYPE, type ChatClient, type ChatEvent, type ChatModuleSpec } from './types';

const pollInterval = 500;
/** A connection that is lost for less than a minute must not end the conversation. */
const maxFailedPolls = 120;

async function request<Body>(url: string, body?: object): Promise<Body> {
  const response = await fetch(url, body && { method: 'POST', body: JSON.stringify(body) });
  const result = await response.json();
  if (!response.ok) throw new Error(result.error?.message);
  return result;
}

const currentUrl = () => useConversationPage.getState().url;
const closePage = () => useConversationPage.setState({ url: undefined });

/** The chat is over for the member whether or not the sandbox hears of it. */
const endSession = (url: string) => void request(`${url}/end`, {}).catch(() => undefined);

/** Stands in for the native module: the conversation runs on a sandbox page, which is polled for its events. */
export function createSandboxChat(baseUrl: string): ChatClient {
  let listeners: { type: string; listener: (payload: never) => void }[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latestStart: symbol | undefined;

  const emit = ({ type, payload }: ChatEvent) => {
    if (type === CHAT_EVENT_TYPE.SESSION_ENDED || type === CHAT_EVENT_TYPE.SESSION_ERROR) closePage();
    listeners.filter((each) => each.type === type).forEach(({ listener }) => listener(payload as never));
  };

  const poll = async (url: string, seen = 0, failures = 0) => {
    const events = await request<ChatEvent[]>(`${url}/events?after=${seen}`).catch(() => undefined);
    if (currentUrl() !== url) return;
    if (Array.isArray(events)) {
      timer = setTimeout(() => void poll(url, seen + events.length), pollInterval);
      events.forEach(emit);
    } else if (failures < maxFailedPolls) {
      timer = setTimeout(() => void poll(url, seen, failures + 1), pollInterval);
    } else {
      module.endChat();
      emit({ type: CHAT_EVENT_TYPE.SESSION_ERROR, payload: { liveChatError: 'The connection was lost.' } });
    }
    // One of these events may have ended the conversation.
    if (!currentUrl()) clearTimeout(timer);
  };

  const module: ChatModuleSpec = {
    async startChat(configuration, fields, entities, patientName) {
      const start = (latestStart = Symbol('start'));
      const sessions = `${baseUrl}/chat/sessions`;
      const { id } = await request<{ id?: string }>(sessions, {
        configuration,
        fields,
        entities,
        patientName,
      });
      if (!id) throw new Error('The chat session has no id.');
      const url = `${sessions}/${encodeURIComponent(id)}`;
      if (start !== latestStart) return endSession(url);
      useConversationPage.setState({ url });
      void poll(url);
    },

    endChat() {
      const url = currentUrl();
      latestStart = undefined;
      clearTimeout(timer);
      closePage();
      if (url) endSession(url);
    },
  };

  return {
    module,
    emitter: {
      addListener: (type, listener) => listeners.push({ type, listener }),
      removeAllListeners: (type) => {
        listeners = listeners.filter((each) => each.type !== type);
      },
    },
  };
}

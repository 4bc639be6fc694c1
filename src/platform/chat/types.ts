export const CHAT_EVENT_TYPE = {
  SESSION_STATE: 'onSessionStateChange',
  SESSION_ENDED: 'onSessionEnded',
  SESSION_INFO: 'onSessionInfoReceived',
  SESSION_ERROR: 'onSessionError',
} as const;

/** The message of the error with which `startChat` rejects when nobody can take the chat. */
export const NO_AGENTS_AVAILABLE = 'No Agents Available';

export interface ChatEvents {
  onSessionStateChange: { sessionState: string };
  onSessionEnded: { endReason: string };
  onSessionInfoReceived: { sessionId: string };
  onSessionError: { liveChatError: unknown };
}

export type ChatEvent = {
  [Type in keyof ChatEvents]: { type: Type; payload: ChatEvents[Type] };
}[keyof ChatEvents];

export interface ChatStartConfiguration {
  orgId: string;
  buttonId: string;
  deploymentId: string;
  liveAgentPod: string;
}

export interface PreChatField {
  label: string;
  value: string;
  displayToAgent: boolean;
}

export interface ChatEntity {
  entityName: string;
  /** The native module spells this flag differently from the one in `PreChatField`. */
  chatEntityFields: { fieldName: string; label: string; displayedToAgent: boolean }[];
}

export interface ChatModuleSpec {
  /** Resolves once the session has started; the module then shows the conversation itself. */
  startChat: (
    configuration: ChatStartConfiguration,
    fields: PreChatField[],
    entities: ChatEntity[],
    patientName: string,
  ) => Promise<void>;
  /** iOS only. */
  setColors?: (colors: { cursorColor: string; contrastColor: string }) => void;
  /** Ends the session, also one that is still starting. */
  endChat: () => void;
}

export interface ChatEmitter {
  addListener: <Type extends keyof ChatEvents>(
    type: Type,
    listener: (payload: ChatEvents[Type]) => void,
  ) => unknown;
  removeAllListeners: (type: keyof ChatEvents) => void;
}

export interface ChatClient {
  module: ChatModuleSpec;
  emitter: ChatEmitter;
}

import type { ChatEvent, PreChatField } from '../../src/platform/chat/types';
import { chooseLanguage, type Language } from '../language.ts';
import { remembered } from '../world.ts';

export const chatOrganization = 'velorin-sandbox';
/** No agent serves this chat button. */
export const unstaffedButton = 'unstaffed';

/** Opaque to the app, which hands it from the configuration to the chat service. */
export const encodePayload = (language: Language) => btoa(language);

export interface Conversation {
  language: Language;
  lines: { from: 'agent' | 'member'; text: string }[];
  events: ChatEvent[];
  isOver: boolean;
}

export const conversationsOf = remembered(() => new Map<string, Conversation>());

const scripts = {
  en: {
    greeting: (name: string, topic: string) =>
      `Hi ${name}, I'm Dana. I see that your question is about "${topic}". How can I help?`,
    replies: [
      'Thanks, I have your account open now. Could you tell me a little more?',
      "I've added a note to your account, and you'll get a secure message about it. Is there anything else?",
    ],
    goodbye: 'Thank you for chatting with us. Take care!',
  },
  es: {
    greeting: (name: string, topic: string) =>
      `Hola, ${name}. Soy Dana. Veo que su consulta es sobre "${topic}". ¿En qué puedo ayudarle?`,
    replies: [
      'Gracias, ya tengo su cuenta abierta. ¿Puede darme más detalles?',
      'Agregué una nota a su cuenta y recibirá un mensaje seguro. ¿Necesita algo más?',
    ],
    goodbye: 'Gracias por chatear con nosotros. ¡Cuídese!',
  },
};

const state = (sessionState: string): ChatEvent => ({
  type: 'onSessionStateChange',
  payload: { sessionState },
});

export function startConversation(sessionId: string, fields: readonly PreChatField[]): Conversation {
  const field = (name: string) => fields.find(({ label }) => label === `${name}_ACE__c`)?.value ?? '';
  const language = chooseLanguage(Buffer.from(field('MobilePayLoad'), 'base64').toString());
  const text = scripts[language].greeting(
    field('PreChatSuppliedFirstName'),
    field('PreChatSuppliedHelpSelection'),
  );
  return {
    language,
    lines: [{ from: 'agent', text }],
    events: [
      state('Connecting'),
      { type: 'onSessionInfoReceived', payload: { sessionId } },
      state('Connected'),
    ],
    isOver: false,
  };
}

export function endConversation(conversation: Conversation, endReason: 'EndedByAgent' | 'EndedByClient') {
  if (conversation.isOver) return;
  conversation.isOver = true;
  conversation.events.push(state('Ending'), { type: 'onSessionEnded', payload: { endReason } });
}

/** The agent replies from a script, and ends the chat when the script runs out. */
export function say(conversation: Conversation, text: string) {
  const { replies, goodbye } = scripts[conversation.language];
  const reply = replies[conversation.lines.filter(({ from }) => from === 'member').length];
  conversation.lines.push({ from: 'member', text }, { from: 'agent', text: reply ?? goodbye });
  if (!reply) endConversation(conversation, 'EndedByAgent');
}

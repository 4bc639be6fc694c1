import { configuration } from '@platform/configuration';

import { createNativeChat } from './nativeChat';
import { createSandboxChat } from './sandboxChat';
import type { ChatClient } from './types';

export * from './types';

const unavailableChat: ChatClient = {
  module: {
    startChat: () => Promise.reject(new Error('This build has no chat module.')),
    endChat: () => undefined,
  },
  emitter: { addListener: () => undefined, removeAllListeners: () => undefined },
};

const { API_BASE_URL, API_ENVIRONMENT } = configuration;

export const { module: ChatModule, emitter } =
  createNativeChat() ?? (API_ENVIRONMENT === 'LOCAL' ? createSandboxChat(API_BASE_URL) : unavailableChat);

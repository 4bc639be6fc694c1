import type { ChatClient } from './types';

export const createNativeChat = (): ChatClient | undefined => undefined;

import { NativeEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native';

import type { ChatClient, ChatEmitter, ChatModuleSpec } from './types';

interface NativeChatModule extends TurboModule, ChatModuleSpec {
  addListener: (type: string) => void;
  removeListeners: (count: number) => void;
}

/** Undefined if the build has no chat module. On iOS, creating an emitter without its module throws. */
export function createNativeChat(): ChatClient | undefined {
  const module = TurboModuleRegistry.get<NativeChatModule>('ChatModule');
  return module ? { module, emitter: new NativeEventEmitter(module) as ChatEmitter } : undefined;
}

import { lazy, Suspense } from 'react';

import { useConversationPage } from '@platform/chat/conversationPage';

import { loadChat } from './loadChat';

// From the chunk that started the chat, so there is nothing left to download.
const ChatWindow = lazy(async () => ({ default: (await loadChat()).ChatWindow }));

/** Shows a sandbox conversation above every screen, as the native chat module shows its own. Mount it once. */
export function ChatHost() {
  const { url } = useConversationPage();
  return url ? (
    <Suspense>
      <ChatWindow key={url} url={url} />
    </Suspense>
  ) : null;
}

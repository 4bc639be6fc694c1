interface LiveChat {
  isRunning: () => boolean;
  /** Ends a chat that is starting or running and forgets everything about it. */
  close: () => void;
}

let chat: LiveChat | undefined;

/** Called when the chat code loads. Until then no chat can be running. */
export const registerChat = (liveChat: LiveChat): void => {
  chat = liveChat;
};

/** An idle member is not signed out during a chat. */
export const isChatInProgress = (): boolean => chat?.isRunning() ?? false;

/** A chat survives a plan switch, but not the end of the member's session. */
export const closeChat = (): void => chat?.close();

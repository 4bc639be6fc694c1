let askChat = () => false;

/** The live chat says here how to ask whether one is running: an idle member in a chat is not signed out. */
export const holdChat = (isRunning: () => boolean): void => {
  askChat = isRunning;
};

export const isChatInProgress = (): boolean => askChat();

let isChatRunning = () => false;

/** Registers the live chat's status check: an idle member is not signed out during a chat. */
export const registerChatStatus = (isRunning: () => boolean): void => {
  isChatRunning = isRunning;
};

export const isChatInProgress = (): boolean => isChatRunning();

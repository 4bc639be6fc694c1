import { useEffect, useEffectEvent, useState } from 'react';

import type { MessageUi } from '../types';
import type { MessageActions } from '../useMessageActions';
import { useRowTexts } from '../useRowTexts';

import { MessageSummary } from './MessageSummary';
import { SwipeableMessageActions } from './SwipeableMessageActions';

interface ThreadMessageProps {
  message: MessageUi;
  actions: MessageActions;
  isEarliest: boolean;
  testID: string;
}

function ThreadMessage({ message, actions, isEarliest, testID }: ThreadMessageProps) {
  const texts = useRowTexts();
  const [isOpened, setIsOpened] = useState(false);
  const expanded = isEarliest || isOpened;

  // Only at the moment of expanding. Otherwise "mark as unread" on an expanded message would undo itself.
  const markRead = useEffectEvent(() => {
    if (message.isUnread) void actions.markRead(message);
  });
  useEffect(() => {
    if (expanded) markRead();
  }, [expanded]);

  return (
    <SwipeableMessageActions
      variant="circle"
      message={message}
      actions={actions}
      texts={texts}
      onMarkUnread={() => setIsOpened(false)}
    >
      {(accessibility) => (
        <MessageSummary
          {...accessibility}
          isInThread
          message={message}
          texts={texts}
          expanded={expanded}
          isCollapsible={!isEarliest}
          testID={testID}
          onPress={isEarliest ? undefined : () => setIsOpened(!expanded)}
        />
      )}
    </SwipeableMessageActions>
  );
}

/** The messages of a thread, latest first. The earliest is always expanded. */
export const ThreadMessages = ({
  messages,
  actions,
}: {
  messages: readonly MessageUi[];
  actions: MessageActions;
}) =>
  messages.map((message, index) => (
    <ThreadMessage
      key={message.msgId}
      message={message}
      actions={actions}
      isEarliest={index === messages.length - 1}
      testID={`message-detail-${index}`}
    />
  ));

import { memo, useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { LongList } from '@ui/components/LongList';
import type { RefreshProps } from '@ui/components/refresh';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { MessageUi } from '../types';
import type { MessageActions } from '../useMessageActions';
import { useRowTexts, type RowTexts } from '../useRowTexts';

import { MessageSummary } from './MessageSummary';
import { SwipeableMessageActions } from './SwipeableMessageActions';

interface RowActions {
  actions: MessageActions;
  onOpen: (message: MessageUi) => void;
}

interface Item {
  message: MessageUi;
  index: number;
  isLast: boolean;
}

type MessageRowProps = Item & RowActions & { texts: RowTexts };

const MessageRow = memo(function MessageRow({
  message,
  index,
  isLast,
  actions,
  texts,
  onOpen,
}: MessageRowProps) {
  return (
    <>
      <SwipeableMessageActions message={message} actions={actions} texts={texts}>
        {(accessibility) => (
          <MessageSummary
            {...accessibility}
            message={message}
            texts={texts}
            testID={`message-${message.responseType}-${index}`}
            onPress={() => onOpen(message)}
          />
        )}
      </SwipeableMessageActions>
      {isLast ? <EndOfList /> : null}
    </>
  );
});

/** Leaves room for the compose button, so that it never covers the last message. */
function EndOfList() {
  const { t } = useTranslation();
  return (
    <Column px={20} pt={20} pb={80}>
      <Paragraph size="$3" textAlign="center">
        {t('screens.messageCenter.thereAreNoMoreMessagesToShow')}
      </Paragraph>
    </Column>
  );
}

interface MessageListProps extends RowActions {
  messages: readonly MessageUi[];
  /** Changing it scrolls to the top. */
  resetKey: string;
  refresh: Partial<RefreshProps>;
}

const keyOf = ({ message }: Item) => String(message.msgId);

export const MessageList = memo(function MessageList({
  messages,
  actions,
  onOpen,
  ...list
}: MessageListProps) {
  const texts = useRowTexts();
  const items = useMemo(
    () => messages.map((message, index) => ({ message, index, isLast: index === messages.length - 1 })),
    [messages],
  );
  const renderItem = useCallback(
    ({ item }: { item: Item }) => <MessageRow {...item} actions={actions} texts={texts} onOpen={onOpen} />,
    [actions, onOpen, texts],
  );
  return (
    <LongList {...list} testID="message-list" data={items} keyExtractor={keyOf} renderItem={renderItem} />
  );
});

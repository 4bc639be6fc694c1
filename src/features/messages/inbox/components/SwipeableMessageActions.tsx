import { useCallback, useEffect, useRef, type ComponentProps } from 'react';

import { ANALYTICS_MESSAGE_ACTIONS, trackMessageCenterAction } from '@core/analytics/analytics';
import { SwipeableRow, type SwipeableRowHandle, type SwipeAction } from '@ui/components/SwipeableRow';
import { MailOpenIcon } from '@ui/icons/MailOpenIcon';
import { MailSolidIcon } from '@ui/icons/MailSolidIcon';
import { TrashIcon } from '@ui/icons/TrashIcon';
import { Column } from '@ui/primitives/Box';

import { cannotMarkMessageAsRead } from '../selectors';
import type { MessageUi } from '../types';
import type { MessageActions } from '../useMessageActions';
import type { RowTexts } from '../useRowTexts';

interface SwipeableMessageActionsProps extends Pick<ComponentProps<typeof SwipeableRow>, 'children'> {
  message: MessageUi;
  actions: MessageActions;
  texts: RowTexts;
  /** Called when the member marks the message as unread, before the update is sent. */
  onMarkUnread?: () => void;
  variant?: 'plain' | 'circle';
}

const { DELETE, MARK_READ, MARK_UNREAD } = ANALYTICS_MESSAGE_ACTIONS;

const icons = {
  [MARK_READ]: <MailOpenIcon size={20} color="$white" />,
  [MARK_UNREAD]: <MailSolidIcon width={20} height={20} color="$white" />,
  [DELETE]: <TrashIcon size={20} color="$white" />,
};

function describeAction(name: keyof typeof icons, texts: RowTexts, isCircle: boolean) {
  const icon = icons[name];
  const color = name === DELETE ? '$deleteAction' : '$markAsReadAction';
  const appearance: Pick<SwipeAction, 'icon' | 'backgroundColor' | 'textColor'> = isCircle
    ? {
        icon: (
          <Column p={6} borderRadius={16} bg={color}>
            {icon}
          </Column>
        ),
        backgroundColor: '$swipeableActionBackground',
        textColor: '$color',
      }
    : { icon, backgroundColor: color };
  return {
    ...appearance,
    label: texts.actions[name],
    testID: 'messageAction',
    keepOpen: name !== MARK_UNREAD,
  };
}

/** A message row that is swiped right to toggle its read state, and left to delete it. */
export function SwipeableMessageActions({
  message,
  actions,
  texts,
  onMarkUnread,
  variant,
  children,
}: SwipeableMessageActionsProps) {
  const row = useRef<SwipeableRowHandle>(null);
  const close = () => row.current?.close();

  // "Mark as unread" waits until the row has closed, has unmounted or is recycled for another message.
  const pendingUnread = useRef<() => void>(undefined);
  const sendPending = useCallback(() => {
    pendingUnread.current?.();
    pendingUnread.current = undefined;
  }, []);
  useEffect(() => sendPending, [message.msgId, sendPending]);

  const markRead = () => void actions.markRead(message).then(close);
  const markUnread = () => {
    onMarkUnread?.();
    pendingUnread.current = () => actions.markUnread(message);
  };

  const { isUnread } = message;
  const isCircle = variant === 'circle';
  const readAction = isUnread ? MARK_READ : MARK_UNREAD;
  const toggle = isUnread ? markRead : markUnread;
  const confirmDelete = () => actions.confirmDelete(message, close);

  // Only a press is tracked, not a full swipe.
  const toggleRead: SwipeAction = {
    ...describeAction(readAction, texts, isCircle),
    onFullSwipe: toggle,
    onPress() {
      trackMessageCenterAction(readAction);
      toggle();
    },
  };
  const trash: SwipeAction = {
    ...describeAction(DELETE, texts, isCircle),
    onFullSwipe: confirmDelete,
    onPress() {
      trackMessageCenterAction(DELETE);
      confirmDelete();
    },
  };

  return (
    <SwipeableRow
      ref={row}
      friction={1.25}
      leftAction={cannotMarkMessageAsRead(message) ? undefined : toggleRead}
      rightAction={trash}
      onClose={sendPending}
    >
      {children}
    </SwipeableRow>
  );
}

import { useCallback, useEffect, useRef, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_MESSAGE_ACTIONS, trackMessageCenterAction } from '@core/analytics/analytics';
import { SwipeableRow, type SwipeableRowHandle, type SwipeAction } from '@ui/components/SwipeableRow';
import { MailOpenIcon } from '@ui/icons/MailOpenIcon';
import { MailSolidIcon } from '@ui/icons/MailSolidIcon';
import { TrashIcon } from '@ui/icons/TrashIcon';
import { Column } from '@ui/primitives/Box';

import { cannotMarkMessageAsRead } from '../selectors';
import type { MessageUi } from '../types';
import type { MessageActions } from '../useMessageActions';

interface SwipeableMessageActionsProps extends Pick<ComponentProps<typeof SwipeableRow>, 'children'> {
  message: MessageUi;
  actions: MessageActions;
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

function useSwipeAction(name: keyof typeof icons, run: () => void, isCircle: boolean): SwipeAction {
  const { t } = useTranslation();
  const label = () => {
    if (name === MARK_READ) return t('screens.messageCenter.messageActions.markAsRead');
    if (name === MARK_UNREAD) return t('screens.messageCenter.messageActions.markAsUnRead');
    return t('screens.messageCenter.messageActions.trash');
  };
  const icon = icons[name];
  const color = name === DELETE ? '$deleteAction' : '$markAsReadAction';
  const look: Pick<SwipeAction, 'icon' | 'backgroundColor' | 'textColor'> = isCircle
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
    ...look,
    label: label(),
    testID: 'messageAction',
    keepOpen: name !== MARK_UNREAD,
    onFullSwipe: run,
    onPress() {
      trackMessageCenterAction(name);
      run();
    },
  };
}

/** A message row that is swiped right to toggle its read state, and left to delete it. */
export function SwipeableMessageActions({
  message,
  actions,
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
  const toggleRead = useSwipeAction(
    isUnread ? MARK_READ : MARK_UNREAD,
    isUnread ? markRead : markUnread,
    isCircle,
  );
  const trash = useSwipeAction(DELETE, () => actions.confirmDelete(message, close), isCircle);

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

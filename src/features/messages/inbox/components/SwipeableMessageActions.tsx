import { useCallback, useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_MESSAGE_ACTIONS, trackMessageCenterAction, type ValueOf } from '@core/analytics/analytics';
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

interface RowAction {
  name: ValueOf<typeof ANALYTICS_MESSAGE_ACTIONS>;
  label: string;
  icon: ReactNode;
  run: () => void;
}

const { DELETE, MARK_READ, MARK_UNREAD } = ANALYTICS_MESSAGE_ACTIONS;

const icons = {
  read: <MailOpenIcon size={20} color="$white" />,
  unread: <MailSolidIcon width={20} height={20} color="$white" />,
  trash: <TrashIcon size={20} color="$white" />,
};

function toSwipeAction({ name, label, icon, run }: RowAction, isCircle: boolean): SwipeAction {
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
    label,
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
  const { t } = useTranslation();
  const row = useRef<SwipeableRowHandle>(null);
  const close = () => row.current?.close();

  // "Mark as unread" waits until the row has closed, has unmounted or is recycled for another message.
  const pendingUnread = useRef<() => void>(undefined);
  const sendPending = useCallback(() => {
    pendingUnread.current?.();
    pendingUnread.current = undefined;
  }, []);
  useEffect(() => sendPending, [message.msgId, sendPending]);

  const toggleRead: RowAction = message.isUnread
    ? {
        name: MARK_READ,
        label: t('screens.messageCenter.messageActions.markAsRead'),
        icon: icons.read,
        run: () => void actions.markRead(message).then(close),
      }
    : {
        name: MARK_UNREAD,
        label: t('screens.messageCenter.messageActions.markAsUnRead'),
        icon: icons.unread,
        run() {
          onMarkUnread?.();
          pendingUnread.current = () => actions.markUnread(message);
        },
      };
  const trash: RowAction = {
    name: DELETE,
    label: t('screens.messageCenter.messageActions.trash'),
    icon: icons.trash,
    run: () => actions.confirmDelete(message, close),
  };

  const isCircle = variant === 'circle';
  return (
    <SwipeableRow
      ref={row}
      friction={1.25}
      leftAction={cannotMarkMessageAsRead(message) ? undefined : toSwipeAction(toggleRead, isCircle)}
      rightAction={toSwipeAction(trash, isCircle)}
      onClose={sendPending}
    >
      {children}
    </SwipeableRow>
  );
}

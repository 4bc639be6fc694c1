import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { trackDialogClickEvent, trackDialogImpressionEvent } from '@core/analytics/analytics';
import { createSignInGuard } from '@core/session/generations';
import { showAlert } from '@platform/alerts';

import { showErrorAlert } from './showErrorAlert';
import { MESSAGE_MUTATIONS, type MessageUi } from './types';
import { useUpdateMessageApi } from './useMessages';

/**
 * What a message row can do. The screen owns this, because a row unmounts as soon as its deletion starts.
 * `showNotice` must be stable. It is called with a text once the server has confirmed a deletion.
 */
export function useMessageActions(showNotice: (text?: string) => void) {
  const { t } = useTranslation();
  const updateMessage = useUpdateMessageApi();
  const [isDeleting, setIsDeleting] = useState(false);

  const actions = useMemo(() => {
    const remove = async (message: MessageUi) => {
      const stillSignedIn = createSignInGuard();
      setIsDeleting(true);
      // Otherwise the notice about another message would contradict an error.
      showNotice();
      const outcome = await updateMessage({ message, mutationType: MESSAGE_MUTATIONS.DELETE });
      setIsDeleting(false);
      if (!outcome || !stillSignedIn()) return;
      if (!outcome.error) return showNotice(t('screens.messageCenter.messageActions.messageDeleted'));
      showErrorAlert(t('screens.messageCenter.messageActions.deleteError'), {
        text: t('components.alert.ok'),
      });
    };

    const confirmDelete = (message: MessageUi, closeRow: () => void) => {
      const title = t('screens.messageCenter.messageActions.deleteMessageQuestion');
      const button = (text: string, action?: () => void) => ({
        text,
        onPress() {
          closeRow();
          action?.();
          trackDialogClickEvent(title, 'confirmation', { callToActionText: text });
        },
      });
      trackDialogImpressionEvent(title, 'confirmation');
      showAlert({
        title,
        message: t('screens.messageCenter.messageActions.deletePermanently'),
        buttons: [
          { ...button(t('screens.messageCenter.messageActions.cancel')), style: 'cancel' },
          {
            ...button(t('screens.messageCenter.messageActions.delete'), () => void remove(message)),
            style: 'destructive',
          },
        ],
      });
    };

    return {
      markRead: async (message: MessageUi) =>
        updateMessage({ message, mutationType: MESSAGE_MUTATIONS.MARK_AS_READ }),
      markUnread: (message: MessageUi) =>
        void updateMessage({ message, mutationType: MESSAGE_MUTATIONS.MARK_AS_UNREAD }),
      confirmDelete,
    };
  }, [showNotice, t, updateMessage]);

  return { actions, isDeleting };
}

export type MessageActions = ReturnType<typeof useMessageActions>['actions'];

import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_MESSAGE_ACTIONS } from '@core/analytics/analytics';

import { useConvertHeadlineMessage } from './useMessages';

const { DELETE, MARK_READ, MARK_UNREAD } = ANALYTICS_MESSAGE_ACTIONS;

/** The texts of a message row, translated once for the whole list instead of in every row that scrolls in. */
export function useRowTexts() {
  const { t } = useTranslation();
  const headlineOf = useConvertHeadlineMessage();
  return useMemo(
    () => ({
      headlineOf,
      to: t('components.messageSummary.labelSendTo'),
      me: t('components.messageSummary.me'),
      today: t('components.messageSummary.today'),
      unread: t('components.messageSummary.unread'),
      attachments: t('screens.messageCenter.attachments'),
      damagedBody: t('screens.messageCenter.error.title'),
      actions: {
        [MARK_READ]: t('screens.messageCenter.messageActions.markAsRead'),
        [MARK_UNREAD]: t('screens.messageCenter.messageActions.markAsUnRead'),
        [DELETE]: t('screens.messageCenter.messageActions.trash'),
      },
    }),
    [headlineOf, t],
  );
}

export type RowTexts = ReturnType<typeof useRowTexts>;

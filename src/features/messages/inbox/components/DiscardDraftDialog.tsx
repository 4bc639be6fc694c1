import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { trackDialogClickEvent, trackDialogImpressionEvent } from '@core/analytics/analytics';
import { Dialog } from '@ui/components/Dialog';
import { useUnsavedInput } from '@ui/navigation/useUnsavedInput';

/** Asks before "Cancel", the back button or a swipe down discards what has been written. */
export function DiscardDraftDialog({
  hasChanges,
  onDiscard,
}: {
  hasChanges: boolean;
  onDiscard: () => void;
}) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const title = t('screens.newMessage.deleteDraftDialog.title');

  useUnsavedInput(hasChanges, () => {
    setIsVisible(true);
    trackDialogImpressionEvent(title, 'confirmation');
  });

  const button = (label: string, action?: () => void) => ({
    label,
    onPress() {
      setIsVisible(false);
      trackDialogClickEvent(title, 'confirmation', { callToActionText: label });
      action?.();
    },
  });

  return (
    <Dialog
      testID="new-message-delete-draft-dialog"
      isVisible={isVisible}
      title={title}
      description={t('screens.newMessage.deleteDraftDialog.description')}
      buttons={[
        button(t('common.button.cancel')),
        { ...button(t('common.button.deleteDraft'), onDiscard), redTextLabel: true },
      ]}
    />
  );
}

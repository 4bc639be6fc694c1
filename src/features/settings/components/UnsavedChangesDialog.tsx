import type { TFunction } from 'i18next';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { showAlert } from '@platform/alerts';

interface Choices {
  onDiscardPress: () => void;
  onSavePress: (isDialogVisible: false) => void;
}

export const unsavedChangesAlert = (t: TFunction, { onDiscardPress, onSavePress }: Choices): void =>
  showAlert({
    title: t('components.unsavedChangesDialog.unsavedChangesTitle'),
    message: t('components.unsavedChangesDialog.unsavedChangesDescription'),
    buttons: [
      { text: t('components.unsavedChangesDialog.discard'), style: 'destructive', onPress: onDiscardPress },
      // Preferred, so that Enter doesn't discard the changes.
      {
        text: t('components.unsavedChangesDialog.save'),
        isPreferred: true,
        onPress: () => onSavePress(false),
      },
    ],
  });

export function UnsavedChangesDialog({
  isDialogVisible,
  ...choices
}: Choices & { isDialogVisible: boolean }) {
  const { t } = useTranslation();
  const ask = useEffectEvent(() => unsavedChangesAlert(t, choices));
  useEffect(() => {
    if (isDialogVisible) ask();
  }, [isDialogVisible]);
  return null;
}

import type { TFunction } from 'i18next';

import { showAlert } from '@platform/alerts';

/** For a failed write that has no `ConfirmationDialog`. */
export const preferencesNotSavedAlert = (t: TFunction): void =>
  showAlert({
    title: t('components.confirmationDialog.notSaved'),
    message: t('components.confirmationDialog.notSavedDescription'),
    buttons: [{ text: t('components.confirmationDialog.okText') }],
  });

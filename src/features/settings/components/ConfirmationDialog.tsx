import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';

import type { ApiStoreError } from '@core/api/requestStore';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { useAlertWhen } from '@ui/overlay/useAlertWhen';

export interface ConfirmationTexts {
  loadingTitle?: string;
  successTitle?: string;
  errorTitle?: string;
  /** The message after a failure. */
  descriptionText?: string;
}

interface ConfirmationDialogProps extends ConfirmationTexts {
  /** Turn it on together with `isLoading`, never before: visible and not loading reads as a success. */
  isDialogVisible: boolean;
  isLoading: boolean;
  error: ApiStoreError | null;
  onSuccessPress: (isDialogVisible: false) => void;
  onErrorPress: (isDialogVisible: false) => void;
}

/** An overlay while a save is in flight, then an alert with its result. */
export default function ConfirmationDialog({
  isDialogVisible,
  isLoading,
  error,
  onSuccessPress,
  onErrorPress,
  ...texts
}: ConfirmationDialogProps) {
  const { t } = useTranslation();
  const {
    loadingTitle = t('components.confirmationDialog.savingChanges'),
    successTitle = t('components.confirmationDialog.changesSaved'),
    errorTitle = t('components.confirmationDialog.notSaved'),
    descriptionText = t('components.confirmationDialog.notSavedDescription'),
  } = texts;

  const onPress = error ? onErrorPress : onSuccessPress;
  const hasResult = useIsFocused() && isDialogVisible && !isLoading;
  useAlertWhen(hasResult, {
    ...(error ? { title: errorTitle, message: descriptionText } : { title: successTitle }),
    buttons: [{ text: t('components.confirmationDialog.okText'), onPress: () => onPress(false) }],
  });

  return <LoadingOverlayModal isVisible={isDialogVisible && isLoading} title={loadingTitle} />;
}

import { useTranslation } from 'react-i18next';

import type { DetailSheetOpenErrorContext } from '@features/map/store';
import { Dialog } from '@ui/components/Dialog';

interface OpenErrorDialogProps {
  /** The app that couldn't be opened. The dialog is hidden without one. */
  context?: DetailSheetOpenErrorContext;
  onDismiss: () => void;
}

export function OpenErrorDialog({ context, onDismiss }: OpenErrorDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog
      testID="provider-detail-content-error-dialog"
      isVisible={context !== undefined}
      title={context && t(`screens.pcpSearchResultDetails.errorDialog.title_${context}`)}
      description={context && t(`screens.pcpSearchResultDetails.errorDialog.description_${context}`)}
      buttons={[{ label: t('screens.pcpSearchResultDetails.errorDialog.button.ok'), onPress: onDismiss }]}
    />
  );
}

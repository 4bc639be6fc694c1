import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Dialog } from '@ui/components/Dialog';

import type { DetailSheetOpenErrorContext } from '../constants';

interface OpenErrorDialogProps {
  /** The app that couldn't be opened. The dialog is hidden without one. */
  context?: DetailSheetOpenErrorContext;
  onClose: () => void;
  testID?: string;
}

/** Says that the phone or maps app could not be opened. */
export function OpenErrorDialog({ context, onClose, testID }: OpenErrorDialogProps) {
  const { t } = useTranslation();
  // Outlasts `context`, so the texts don't change while the dialog fades out.
  const [shown, setShown] = useState(context);
  if (context && context !== shown) setShown(context);
  return (
    <Dialog
      testID={testID}
      isVisible={context !== undefined}
      title={shown && t('components.pharmacyDetailContent.dialog.title', { context: shown })}
      description={shown && t('components.pharmacyDetailContent.dialog.description', { context: shown })}
      buttons={[{ label: t('components.pharmacyDetailContent.dialog.button.ok'), onPress: onClose }]}
    />
  );
}

import { useTranslation } from 'react-i18next';

import type { DetailSheetOpenErrorContext } from '@features/map/store';
import { Dialog } from '@ui/components/Dialog';

interface OpenErrorDialogProps {
  isVisible: boolean;
  context: DetailSheetOpenErrorContext;
  onClose: () => void;
}

/** Says that the phone or maps app could not be opened. */
export function OpenErrorDialog({ isVisible, context, onClose }: OpenErrorDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog
      isVisible={isVisible}
      title={t('components.pharmacyDetailContent.dialog.title', { context })}
      description={t('components.pharmacyDetailContent.dialog.description', { context })}
      buttons={[{ label: t('components.pharmacyDetailContent.dialog.button.ok'), onPress: onClose }]}
    />
  );
}

import { useTranslation } from 'react-i18next';

import { showAlert } from '@platform/alerts';

interface Options {
  isReplacement?: boolean;
  onConfirm: () => void;
}

/** Asks before the favorite pharmacy is removed or replaced. */
export function useRemoveFavoriteLocationAlert() {
  const { t } = useTranslation();

  const showRemoveFavoriteLocationAlert = (
    locationDescription: string,
    { isReplacement, onConfirm }: Options,
  ) => {
    const context = isReplacement ? 'replace' : undefined;
    showAlert({
      title: t('components.removeFavoriteLocationAlert.title', { context }),
      message: t('components.removeFavoriteLocationAlert.description', { locationDescription }),
      buttons: [
        { text: t('components.removeFavoriteLocationAlert.button.cancel'), style: 'cancel' },
        {
          text: t('components.removeFavoriteLocationAlert.button.confirm', { context }),
          style: 'destructive',
          onPress: onConfirm,
        },
      ],
    });
  };

  return { showRemoveFavoriteLocationAlert };
}

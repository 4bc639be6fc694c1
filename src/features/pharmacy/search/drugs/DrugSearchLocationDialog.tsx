import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { Coordinates } from '@core/utils/location';
import { useLocationDisabledAlert, usePositionRequest } from '@features/map/public';
import { Dialog } from '@ui/components/Dialog';

import { cityStateInputError } from '../locationInput';

interface DrugSearchLocationDialogProps {
  visible: boolean;
  close: () => void;
  reopenDialog: () => void;
  /** Receives a ZIP code, a city and state, or the device's position. */
  onSearch: (location: string | Coordinates) => void;
  /** Called after `onSearch`. */
  onNavigate: () => void;
}

/** Asks where to look up prices. */
export function DrugSearchLocationDialog({
  visible,
  close,
  reopenDialog,
  onSearch,
  onNavigate,
}: DrugSearchLocationDialogProps) {
  const { t } = useTranslation();
  const { isLocating, locate, cancel: cancelLocating } = usePositionRequest();
  const { showLocationDisabledAlert } = useLocationDisabledAlert();
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();

  const resetAndClose = () => {
    cancelLocating();
    setText('');
    setError(undefined);
    close();
  };
  const accept = (location: string | Coordinates) => {
    onSearch(location);
    resetAndClose();
    onNavigate();
  };
  const apply = () => {
    const place = text.trim();
    const problem = cityStateInputError(place);
    if (problem) setError(problem);
    else accept(place);
  };
  const acceptPosition = async () => {
    if (isLocating) return;
    const position = await locate();
    if (!position) return;
    if (position.coordinates) return accept(position.coordinates);
    resetAndClose();
    showLocationDisabledAlert({ onNotNowPress: reopenDialog });
  };

  return (
    <Dialog
      isVisible={visible}
      title={t('components.drugSearchLocationDialog.title')}
      description={t('components.drugSearchLocationDialog.description')}
      hasError={error !== undefined}
      errorMessage={error}
      input={{
        value: text,
        autoCorrect: false,
        returnKeyType: 'search',
        onChangeText: (next) => {
          // A late position must not replace what the member types.
          cancelLocating();
          setText(next);
        },
        onSubmitEditing: apply,
      }}
      verticalButtons
      buttons={[
        { label: t('components.drugSearchLocationDialog.buttons.apply'), onPress: apply },
        {
          label: t('components.drugSearchLocationDialog.buttons.useCurrentLocation'),
          boldLabel: true,
          isBusy: isLocating,
          onPress: acceptPosition,
        },
        {
          label: t('components.drugSearchLocationDialog.buttons.cancel'),
          redTextLabel: true,
          onPress: resetAndClose,
        },
      ]}
    />
  );
}

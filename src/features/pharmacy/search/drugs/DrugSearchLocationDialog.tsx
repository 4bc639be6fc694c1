import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { Coordinates } from '@core/utils/location';
import { useCurrentLocation, useLocationDisabledAlert } from '@features/map/public';
import { cityStateInputError } from '@features/pharmacy/search/locationInput';
import { Dialog } from '@ui/components/Dialog';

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
  const { getCurrentLocation } = useCurrentLocation();
  const { showLocationDisabledAlert } = useLocationDisabledAlert();
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const [isLocating, setIsLocating] = useState(false);
  // A position can take seconds. It is ignored if the dialog has been closed in the meantime.
  const closings = useRef(0);
  useEffect(() => () => void (closings.current += 1), []);

  const resetAndClose = () => {
    closings.current += 1;
    setText('');
    setError(undefined);
    setIsLocating(false);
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
    const before = closings.current;
    setIsLocating(true);
    const { coordinates } = await getCurrentLocation();
    if (closings.current !== before) return;
    if (coordinates) return accept(coordinates);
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
        onChangeText: setText,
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

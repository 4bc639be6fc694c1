import { useEffect, useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { LocationSearchInput, useLocationDisabledAlert, usePositionRequest } from '@features/map/public';

import { pharmacySearchIsRunningSelector } from '../../core/selectors/pharmacySearch';
import { cityStateInputError } from '../locationInput';

interface PlaceFieldProps {
  label?: string;
  /** The text that the field starts with. */
  initialText?: string;
  disabled?: boolean;
  /** The last search used the device's position. */
  isAtPosition: boolean;
  onSearchText: (text: string) => void;
  onSearchPosition: (coordinates: Coordinates) => void;
}

/** Takes a valid ZIP code, a city and state, or the device's position. */
export function PlaceField({
  initialText = '',
  isAtPosition,
  onSearchText,
  onSearchPosition,
  ...props
}: PlaceFieldProps) {
  const navigation = useAppNavigation();
  const { isLocating, locate, cancel: cancelLocating } = usePositionRequest();
  const { showLocationDisabledAlert } = useLocationDisabledAlert();
  const [text, setText] = useState(initialText);
  const [hasTyped, setHasTyped] = useState(false);
  const [error, setError] = useState<string>();
  // A late position must not replace what the member has typed or searched for in the meantime.
  const isSearching = useAppSelector(pharmacySearchIsRunningSelector);
  useEffect(() => {
    if (isSearching) cancelLocating();
  }, [cancelLocating, isSearching]);

  const submit = () => {
    const place = text.trim();
    const problem = cityStateInputError(place);
    setError(problem ?? undefined);
    if (problem) return;
    cancelLocating();
    onSearchText(place);
  };

  const searchAtPosition = async () => {
    if (isLocating) return;
    const position = await locate();
    if (!position || !navigation.isFocused()) return;
    if (!position.coordinates) {
      // A member who has just refused the system's prompt doesn't need a second one.
      if (!position.iosRequestedPermission) showLocationDisabledAlert();
      return;
    }
    onSearchPosition(position.coordinates);
    setText('');
    setHasTyped(false);
    setError(undefined);
  };

  return (
    <LocationSearchInput
      {...props}
      value={text}
      error={error}
      isUsingCurrentLocation={isAtPosition && !hasTyped}
      isLocating={isLocating}
      onChange={(next) => {
        cancelLocating();
        setText(next);
        setHasTyped(true);
      }}
      onSubmitEditing={submit}
      onCurrentLocationIconPress={searchAtPosition}
    />
  );
}

import { useEffect, useRef, useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { LocationSearchInput, useCurrentLocation, useLocationDisabledAlert } from '@features/map/public';
import { cityStateInputError } from '@features/pharmacy/search/locationInput';

import { pharmacySearchIsRunningSelector } from '../../core/selectors/pharmacySearch';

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
  const { getCurrentLocation } = useCurrentLocation();
  const { showLocationDisabledAlert } = useLocationDisabledAlert();
  const [text, setText] = useState(initialText);
  const [hasTyped, setHasTyped] = useState(false);
  const [error, setError] = useState<string>();
  const [isLocating, setIsLocating] = useState(false);
  // A position can take seconds. It must not replace a search that was started in the meantime, or start one after
  // this field was closed.
  const searches = useRef(0);
  useEffect(() => () => void (searches.current += 1), []);
  const isSearching = useAppSelector(pharmacySearchIsRunningSelector);
  useEffect(() => {
    if (isSearching) return undefined;
    // The cleanup runs when a search starts.
    return () => {
      searches.current += 1;
      setIsLocating(false);
    };
  }, [isSearching]);

  const submit = () => {
    const place = text.trim();
    const problem = cityStateInputError(place);
    setError(problem ?? undefined);
    if (problem) return;
    searches.current += 1;
    setIsLocating(false);
    onSearchText(place);
  };

  const searchAtPosition = async () => {
    if (isLocating) return;
    const thisSearch = ++searches.current;
    setIsLocating(true);
    const { coordinates, iosRequestedPermission } = await getCurrentLocation();
    if (searches.current !== thisSearch) return;
    setIsLocating(false);
    if (!navigation.isFocused()) return;
    if (!coordinates) {
      // A member who has just refused the system's prompt doesn't need a second one.
      if (!iosRequestedPermission) showLocationDisabledAlert();
      return;
    }
    onSearchPosition(coordinates);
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
        setText(next);
        setHasTyped(true);
      }}
      onSubmitEditing={submit}
      onCurrentLocationIconPress={searchAtPosition}
    />
  );
}

import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { IconButton } from '@ui/components/IconButton';
import { TextInput } from '@ui/components/TextInput';
import { placeholderSize } from '@ui/components/field/inputStyle';
import { CurrentLocationIcon } from '@ui/icons/CurrentLocationIcon';
import { CurrentLocationInUseIcon } from '@ui/icons/CurrentLocationInUseIcon';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { Column, type BoxProps } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

interface LocationSearchInputProps extends ComponentProps<typeof TextInput> {
  /** The search uses the device's position. The field stays editable; end this mode in `onChange`. */
  isUsingCurrentLocation?: boolean;
  /** Shows a spinner in the button for the current location. */
  isLocating?: boolean;
  error?: string | null;
  onCurrentLocationIconPress?: () => void;
  containerProps?: BoxProps;
  errorParagraphProps?: ParagraphProps;
}

/** A search field for a ZIP code or a city and state, with a button for the current location. */
export function LocationSearchInput({
  value,
  isUsingCurrentLocation = false,
  isLocating = false,
  error,
  onCurrentLocationIconPress,
  containerProps,
  errorParagraphProps,
  testID = 'location-search-input',
  onFocus,
  onBlur,
  ...props
}: LocationSearchInputProps) {
  const { t } = useTranslation();
  const [isFocused, setIsFocused] = useState(false);
  const currentLocation = t('components.locationSearchInput.currentLocation');
  // "Current Location" disappears on focus, so that typing doesn't append to it.
  const text = isUsingCurrentLocation && !isFocused ? currentLocation : value;
  const { width } = useAppDimensions();
  const locationIcon = isUsingCurrentLocation ? <CurrentLocationInUseIcon /> : <CurrentLocationIcon />;

  return (
    <Column
      testID={`${testID}-container`}
      backgroundColor="$cardBackground"
      px={16}
      pt={18}
      pb={error ? 4 : 26}
      {...containerProps}
    >
      <TextInput
        testID={testID}
        inputName="pharmacySearch"
        label={t('components.locationSearchInput.searchInput.label')}
        placeholderText={t('components.locationSearchInput.searchInput.placeholder')}
        value={text}
        // The placeholder is too long for a narrow phone at the regular size.
        style={!text && width < 390 ? placeholderSize(width < 360 ? 13 : 14) : undefined}
        hasError={Boolean(error)}
        returnKeyType="search"
        autoCorrect={false}
        leftIcon={<SearchIcon color="$searchTextIconColor" />}
        rightIcon={
          <IconButton
            testID={`${testID}-current-location-icon-button`}
            variant="tertiary"
            aria-label={t('components.drugSearchLocationDialog.buttons.useCurrentLocation')}
            width={40}
            height={32}
            ml={-8}
            mr={-4}
            hitSlop={6}
            icon={isLocating ? <Spinner size="small" /> : locationIcon}
            aria-busy={isLocating}
            onPress={onCurrentLocationIconPress}
          />
        }
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        {...props}
      />
      {error ? (
        <Paragraph
          testID={`${testID}-error`}
          role="alert"
          color="$colorError"
          fontSize={12}
          lineHeight={18}
          mt={4}
          {...errorParagraphProps}
        >
          {error}
        </Paragraph>
      ) : null}
    </Column>
  );
}

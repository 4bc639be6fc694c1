import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { usePositionRequest } from '@features/map/public';
import { TextInput } from '@ui/components/TextInput';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';

import {
  drugSearchPhraseSelector,
  drugSearchRecentSearchesSelector,
  drugSearchResultsSelector,
  isUsingCurrentLocationSelector,
} from '../../core/selectors/drugSearch';
import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import {
  getDrugDetails,
  getDrugSearchResults,
  resetDrugSearch,
  updateDrugSearchLocation,
  updateDrugSearchSelection,
  updatePreviouslyViewedNdcs,
  updateRecentSearches,
} from '../../core/slice';
import type { DrugSearchResult } from '../../core/types/drugs';
import { SearchBody } from '../components/SearchBody';

import { CabinetShortcuts } from './CabinetShortcuts';
import { DrugSearchLocationDialog } from './DrugSearchLocationDialog';
import { DrugSearchResults } from './DrugSearchResults';

const minLength = 3;
const typingPause = 300;

/** The text of the search field, which is searched for once the member pauses. */
function useSearchText() {
  const dispatch = useAppDispatch();
  const phrase = useAppSelector(drugSearchPhraseSelector);
  // Until the member types, the field shows what the stored results were found for.
  const [typed, setTyped] = useState<string>();
  // Phones add a space to the words that they suggest.
  const searchTerm = typed?.trim();

  useEffect(() => {
    if (searchTerm === undefined) return;
    const action = searchTerm.length < minLength ? resetDrugSearch() : getDrugSearchResults({ searchTerm });
    const timer = setTimeout(() => dispatch(action), typingPause);
    return () => clearTimeout(timer);
  }, [dispatch, searchTerm]);

  const clear = useCallback(() => {
    setTyped(undefined);
    dispatch(resetDrugSearch());
  }, [dispatch]);

  return { text: typed ?? phrase, setText: setTyped, clear };
}

/** Finds a drug by name, asks where to look up its price if that isn't known, and opens its details. */
export function DrugSearch({ autoFocus }: { autoFocus?: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { isLocating, locate, cancel: cancelLocating } = usePositionRequest();
  const { text, setText, clear } = useSearchText();
  const hasResults = useAppSelector((state) => Boolean(drugSearchResultsSelector(state)?.length));
  // Once the member changes the text, it is another search, although that starts only after a pause.
  const hasNoMatch = useAppSelector(
    (state) =>
      drugSearchResultsSelector(state)?.length === 0 && drugSearchPhraseSelector(state) === text.trim(),
  );
  const favoritePosition = useAppSelector(favoritePharmacyLocationSelector)?.coordinates;
  const usesPosition = useAppSelector(isUsingCurrentLocationSelector);
  const hasRecent = useAppSelector((state) => drugSearchRecentSearchesSelector(state).length > 0);
  const [isFieldUsed, setIsFieldUsed] = useState(false);
  const [isAskingForPlace, setIsAskingForPlace] = useState(false);

  const loadDetailsAt = useCallback(
    (location: string | Coordinates) => {
      dispatch(updateDrugSearchLocation(location));
      dispatch(getDrugDetails({}));
    },
    [dispatch],
  );

  const pick = useCallback(
    async (drug: DrugSearchResult) => {
      Keyboard.dismiss();
      cancelLocating();
      clear();
      dispatch(updateRecentSearches(drug));
      dispatch(updateDrugSearchSelection(drug));
      dispatch(updatePreviouslyViewedNdcs({ ndc: drug.drugCode, addOrRemove: 'add' }));

      let location: Coordinates | null | undefined = favoritePosition;
      if (!location && usesPosition) {
        const position = await locate();
        if (!position || !navigation.isFocused()) return;
        location = position.coordinates;
      }
      if (!location) return setIsAskingForPlace(true);
      loadDetailsAt(location);
      navigation.navigate('DrugDetails');
    },
    [cancelLocating, clear, dispatch, favoritePosition, loadDetailsAt, locate, navigation, usesPosition],
  );

  const isTextShort = text.trim().length < minLength;
  const offersRecent = isFieldUsed && hasRecent;
  const offersCabinet = isTextShort && !hasResults;
  const isSearching = !isTextShort && !hasResults && !hasNoMatch;
  return (
    <Column flex={1}>
      <Column bg="$cardBackground" px={16} pt={18} pb={26}>
        <TextInput
          testID="drug-search-input"
          label={t('screens.drugPharmacySearch.drugSearch.searchInput.label')}
          placeholderText={t('screens.drugPharmacySearch.drugSearch.searchInput.placeholder')}
          leftIcon={<SearchIcon color="$searchTextIconColor" />}
          rightIcon={isLocating || isSearching ? <Spinner size="small" /> : undefined}
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus={autoFocus}
          returnKeyType="search"
          value={text}
          onChange={(next) => {
            // A late position must not open the last drug while the member types another.
            cancelLocating();
            setText(next);
          }}
          onFocus={() => setIsFieldUsed(true)}
        />
      </Column>
      <SearchBody isShort={offersRecent && offersCabinet}>
        <DrugSearchResults {...{ offersRecent, isTextShort, hasNoMatch }} onPick={pick} />
      </SearchBody>
      {offersCabinet ? <CabinetShortcuts fillsScreen={offersRecent} /> : null}
      <DrugSearchLocationDialog
        visible={isAskingForPlace}
        close={() => setIsAskingForPlace(false)}
        reopenDialog={() => setIsAskingForPlace(true)}
        onSearch={loadDetailsAt}
        onNavigate={() => navigation.navigate('DrugDetails')}
      />
    </Column>
  );
}

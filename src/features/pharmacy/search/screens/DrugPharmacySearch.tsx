/*
 * Hosts drug search and the pharmacy locator on one screen, with the mode kept in the store rather
 * than in the component. Each time the screen comes to the top of its navigator, or its reset or
 * searchMode param changes there, it dispatches searchScreenFocus with those params. The mode then
 * selects which error, results and body apply; an error replaces the whole body, including the
 * mode switch, with a retry and a start-over button. Pharmacy results also hide the switch and can
 * turn the back button into a way to start over, so the two modes differ in how the user leaves
 * them.
 */
import { useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useUserResourceLink } from '@core/api/resourceHooks';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME, RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { resetAllLocationMapState } from '@features/map/store';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { SegmentedControl } from '@ui/components/SegmentedControl';
import { hideToast } from '@ui/components/showToast';
import { Column } from '@ui/primitives/Box';

import { PHARMACY_SEARCH_MODE } from '../../core/constants';
import {
  drugSearchErrorSelector,
  drugSearchPhraseSelector,
  drugSearchResultsSelector,
  searchScreenModeSelector,
} from '../../core/selectors/drugSearch';
import {
  pharmacySearchErrorSelector,
  pharmacySearchHasResultsSelector,
  pharmacySearchLastSearchSelector,
  pharmacySearchUsingMapLocationSelector,
} from '../../core/selectors/pharmacySearch';
import { comparePricesLastSearchSelector } from '../../core/selectors/prices';
import {
  clearPharmacySearch,
  getDrugSearchResults,
  resetDrugSearch,
  searchScreenChangeMode,
  searchScreenFocus,
} from '../../core/slice';
import { useCanRequest } from '../../core/useCanRequest';
import { SearchBody } from '../components/SearchBody';
import { DrugSearch } from '../drugs/DrugSearch';
import { useOrderForm } from '../homeDelivery/useOrderForm';
import { PharmacySearch } from '../pharmacies/PharmacySearch';

const { DRUG, PHARMACY } = PHARMACY_SEARCH_MODE;

/**
 * Offers a retry when the last search of the current mode can be repeated. Otherwise onRetry is
 * undefined and the start-over button moves up from the tertiary to the primary style.
 */
function SearchError({ isDrugMode, onStartOver }: { isDrugMode: boolean; onStartOver: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const searchTerm = useAppSelector(drugSearchPhraseSelector);
  const lastPharmacySearch = useAppSelector(pharmacySearchLastSearchSelector);
  const canSearchDrugs = useCanRequest(RX_RESOURCE_NAME.DRUG_SEARCH);
  const canSearchPharmacies = Boolean(useUserResourceLink(RESOURCE_NAME.PHARMACY_SEARCH));
  // The drug search is rebuilt from the stored phrase. An empty phrase, or a drug search that
  // can't be requested, leaves nothing to retry.
  const lastDrugSearch = searchTerm && canSearchDrugs ? getDrugSearchResults({ searchTerm }) : undefined;
  // In pharmacy mode the stored last search is itself what gets dispatched. It is offered only
  // while the user has the pharmacy search link, so the value can also be false or empty.
  const lastSearch = isDrugMode ? lastDrugSearch : canSearchPharmacies && lastPharmacySearch;

  return (
    <SearchBody>
      <ErrorScreen
        heading={t(`screens.drugPharmacySearch.${isDrugMode ? 'drugSearch' : 'pharmacySearch'}.errorHeading`)}
        text={t('screens.drugPharmacySearch.errorText')}
        onRetry={lastSearch ? () => dispatch(lastSearch) : undefined}
        belowMessageContent={
          <Button
            mt={lastSearch ? 8 : '$4'}
            variant={lastSearch ? 'tertiary' : 'primary'}
            buttonText={t('screens.drugPharmacySearch.startOver')}
            onPress={onStartOver}
          />
        }
      />
    </SearchBody>
  );
}

/** Searches drugs or pharmacies. It is the first screen of the Find Rx tab. */
export function DrugPharmacySearch({ route }: ScreenProps<'DrugPharmacySearch'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const orderForm = useOrderForm();
  const {
    reset,
    searchMode,
    pharmacyListTab,
    disablePharmacySearchBackHandler,
    showBackButton = true,
  } = route.params ?? {};

  // Only when the screen opens: choosing "Drug" again must not move the focus away from the tabs.
  const [autoFocus, setAutoFocus] = useState(route.params?.autoFocus);
  const mode = useAppSelector(searchScreenModeSelector);
  const isDrugMode = mode === DRUG;
  // The locator shares its state with the price comparison, which clears it when it unmounts. After a tab switch
  // that happens only after this screen's first render.
  const isComparing = useAppSelector((state) => comparePricesLastSearchSelector(state) !== null);
  // The locator must not mount while a price comparison still owns the shared state. In pharmacy
  // mode with a comparison present, the mode switch is shown with nothing below it until the
  // comparison is cleared.
  const showsLocator = !isDrugMode && !isComparing;
  // Only the error of the current mode counts, so a failed drug search doesn't block the pharmacy
  // side.
  const hasError = useAppSelector((state) =>
    Boolean(isDrugMode ? drugSearchErrorSelector(state) : pharmacySearchErrorSelector(state)),
  );
  // True only with at least one drug result; an empty result list leaves the bottom tab bar in
  // place.
  const showsDrugs = useAppSelector(
    (state) => isDrugMode && Boolean(drugSearchResultsSelector(state)?.length),
  );
  // Searching by map location counts as showing pharmacies even without results, so the mode
  // switch stays hidden and back can still start over.
  const showsPharmacies = useAppSelector(
    (state) =>
      showsLocator &&
      (pharmacySearchHasResultsSelector(state) || pharmacySearchUsingMapLocationSelector(state)),
  );

  // Not `useIsFocused`: a post-chat survey over the tabs takes the focus too, and must not clear the search.
  const isOnTop = useNavigationState(({ routes, index }) => routes[index].key === route.key);
  useEffect(() => {
    // Another screen above this one in the same navigator ends the effect here. Coming back runs
    // it again, which is why screens that return here to existing results pass reset as false.
    if (!isOnTop) return undefined;
    dispatch(searchScreenFocus({ reset, searchMode }));
    // Runs as the cleanup, so a toast from this screen goes away when another screen covers it,
    // when the params change or when it unmounts.
    return hideToast;
  }, [dispatch, isOnTop, reset, searchMode]);

  const startOver = () => {
    // Drug mode needs just this one reset. Pharmacy mode goes on to clear the toast, the search
    // and the map state, since the locator's state is spread over two features.
    if (isDrugMode) return void dispatch(resetDrugSearch());
    hideToast();
    dispatch(clearPharmacySearch());
    dispatch(resetAllLocationMapState());
  };
  // As a tab's first screen it has nothing to go back to, so starting over is the only way out of the results.
  const backStartsOver = showsPharmacies && !(disablePharmacySearchBackHandler && showBackButton);

  // Back starts over only while pharmacies are shown. With disablePharmacySearchBackHandler and
  // showBackButton both true, as when the pharmacy details open the map with the default button,
  // back keeps its normal behavior. If showBackButton is false, the button still appears for
  // pharmacy results and starts over.
  return (
    <BaseScreen
      screenTitle={t('screens.drugPharmacySearch.title', {
        context: showsPharmacies ? 'withPharmacyResults' : undefined,
      })}
      embedInScrollView={false}
      hideBottomTabBar={showsDrugs}
      showBackButton={showBackButton || backStartsOver}
      onGoBackPress={backStartsOver ? startOver : undefined}
    >
      {hasError ? (
        <SearchError isDrugMode={isDrugMode} onStartOver={startOver} />
      ) : (
        <>
          {showsPharmacies ? null : (
            <Column bg="$cardBackground" px={16} pt={16}>
              <SegmentedControl
                items={[
                  { value: DRUG, label: t('screens.drugPharmacySearch.segmentLabel.drug') },
                  { value: PHARMACY, label: t('screens.drugPharmacySearch.segmentLabel.pharmacy') },
                ]}
                value={mode}
                onValueChange={(value) => {
                  // Any use of the switch ends the initial autofocus, so a drug search that mounts
                  // again later doesn't take the focus.
                  setAutoFocus(false);
                  // The control hands back a plain value; anything other than the drug value is
                  // treated as pharmacy, so the store receives one of the two known modes.
                  dispatch(searchScreenChangeMode({ searchMode: value === DRUG ? DRUG : PHARMACY }));
                }}
              />
            </Column>
          )}
          {isDrugMode ? <DrugSearch autoFocus={autoFocus} /> : null}
          {showsLocator ? (
            <PharmacySearch
              pharmacyListTab={pharmacyListTab}
              onHomeDeliveryOrderFormLinkPress={() => orderForm.open({ isPharmacySearch: true })}
            />
          ) : null}
        </>
      )}
    </BaseScreen>
  );
}

/*
 * Loads one pharmacy whenever the screen gains focus and shows an error, a loading screen or the
 * details, depending on the store. The params go to pharmacyDetailScreenFocused, and the outcome
 * comes back through the ready, error and location selectors. The user can go on from the details
 * to the pharmacy search, which then shows the same pharmacy on its map.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { hideToast } from '@ui/components/showToast';
import { LocationSearchPicture } from '@ui/pictures/LocationSearchPicture';
import { Column } from '@ui/primitives/Box';

import { PHARMACY_SEARCH_MODE } from '../../core/constants';
import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import {
  pharmacyDetailErrorSelector,
  pharmacyDetailIsReadySelector,
  pharmacyDetailLocationSelector,
} from '../../core/selectors/pharmacySearch';
import { pharmacyDetailScreenFocused, runPharmacySearchWithLocationId } from '../../core/slice';
import { PharmacyDetailContent } from '../pharmacies/PharmacyDetailContent';

/** One pharmacy, given as a record or looked up by its NPI. */
export function PharmacyDetail({ navigation, route: { params } }: ScreenProps<'PharmacyDetail'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(pharmacyDetailIsReadySelector);
  const error = useAppSelector(pharmacyDetailErrorSelector);
  const location = useAppSelector(pharmacyDetailLocationSelector);
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  // The ID from a passed record wins over a separate pharmacyId. It may be missing altogether, and
  // the content below handles that.
  const requestedId = params?.location?.pharmacyId ?? params?.pharmacyId;

  // The stable callback matters: a new function on each render would make the focus effect load
  // again each time. The error screen uses the same function for its retry.
  const load = useCallback(() => dispatch(pharmacyDetailScreenFocused(params ?? {})), [dispatch, params]);
  useFocusEffect(
    useCallback(() => {
      // Returning the cleanup afterwards hides any toast as the screen loses focus.
      load();
      return hideToast;
    }, [load]),
  );

  const showOnMap = (pharmacyId: string) => {
    // The search for this pharmacy is started before navigating, and reset is false so that
    // focusing the search screen doesn't discard it.
    dispatch(runPharmacySearchWithLocationId({ pharmacyId }));
    navigation.navigate(
      'DrugPharmacySearch',
      { disablePharmacySearchBackHandler: true, reset: false, searchMode: PHARMACY_SEARCH_MODE.PHARMACY },
      { merge: true },
    );
  };

  const content = () => {
    // Without an ID there is nothing to load, so the error appears immediately and has no retry.
    // With one, an error counts only once the state is ready. This check must precede the loading
    // check, because a failed lookup may leave no matching location and would otherwise show the
    // loading screen indefinitely.
    if (!requestedId || (isReady && error)) {
      return (
        <ErrorScreen
          image={<LocationSearchPicture />}
          heading={t('screens.pharmacyDetail.errorScreen.heading')}
          text={t('screens.pharmacyDetail.errorScreen.subheading')}
          onRetry={requestedId ? load : undefined}
        />
      );
    }
    // On the first render, the store still holds the pharmacy that was opened before.
    if (!isReady || location?.pharmacyId !== requestedId) return <LoadingScreen />;
    return (
      <Column pt={10}>
        <PharmacyDetailContent
          location={location}
          favoritePharmacyLocation={favorite}
          showMap
          onMapPress={showOnMap}
        />
      </Column>
    );
  };

  return (
    <BaseScreen screenTitle={t('screens.pharmacyDetail.title')} screenBackgroundColor="$cardBackground">
      {content()}
    </BaseScreen>
  );
}

import { useTranslation } from 'react-i18next';

import { useAppDispatch } from '@core/store/hooks';
import { getPharmacyLocationDescriptionString } from '@core/utils/location';
import { IconButton } from '@ui/components/IconButton';
import { HeartOutlineIcon } from '@ui/icons/HeartOutlineIcon';
import { HeartSolidIcon } from '@ui/icons/HeartSolidIcon';

import { removeFavoritePharmacy, setFavoritePharmacy } from '../../core/slice';
import type { UIPharmacyLocation } from '../../core/types/pharmacies';

import { toggleState } from './toggleState';
import { useRemoveFavoriteLocationAlert } from './useRemoveFavoriteLocationAlert';

interface FavoriteButtonProps {
  location: UIPharmacyLocation;
  /** Null if the member has no favorite, undefined if that is unknown. */
  favorite?: UIPharmacyLocation | null;
}

const heart = { width: 25, height: 20 };

/** The heart that sets, replaces or removes the favorite pharmacy. Hidden until it is known whether there is one. */
export function FavoriteButton({ location, favorite }: FavoriteButtonProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showRemoveFavoriteLocationAlert } = useRemoveFavoriteLocationAlert();
  const isFavorite = favorite?.pharmacyId === location.pharmacyId;
  if (favorite === undefined) return null;

  const toggle = () => {
    if (!favorite) return void dispatch(setFavoritePharmacy({ favoritePharmacyLocation: location }));
    showRemoveFavoriteLocationAlert(getPharmacyLocationDescriptionString(favorite, { separator: '\n' }), {
      isReplacement: !isFavorite,
      onConfirm: () =>
        dispatch(
          isFavorite
            ? removeFavoritePharmacy({ favoritePharmacyLocation: favorite })
            : setFavoritePharmacy({ favoritePharmacyLocation: location, previousLocation: favorite }),
        ),
    });
  };

  return (
    <IconButton
      variant="tertiary"
      testID="favorite-pharmacy-button"
      aria-label={t('components.pharmacyDetailContent.button.favoritePharmacy')}
      {...toggleState(isFavorite)}
      width={44}
      height={44}
      mt={-10}
      mr={-10}
      icon={
        isFavorite ? (
          <HeartSolidIcon {...heart} color="$colorError" />
        ) : (
          <HeartOutlineIcon {...heart} color="$color" />
        )
      }
      onPress={toggle}
    />
  );
}

import { fieldsOf, pharmacyField, type PharmacyRoot } from './fields';

export const favoritePharmacyLocationSelector = pharmacyField('favoritePharmacyLocation');
export const favoritePharmacyLocationLoadingSelector = pharmacyField('favoritePharmacyLocationLoading');
export const getFavoritePharmacyErrorSelector = pharmacyField('favoritePharmacyError');

const priceField = fieldsOf(({ api }) => api.favoritePharmacyDrugPriceDetail);

export const favoritePharmacyDrugPriceDetailsResponseSelector = priceField('rawResponse');
export const favoritePharmacyDrugDetailsErrorSelector = priceField('error');
export const favoritePharmacyDrugDetailsIsLoadingSelector = priceField('isLoading');
export const favoritePharmacyDrugPriceParamsSelector = priceField('params');

/** Also true while the favorite is being saved, because its price is requested only after that. */
export const isFavoritePriceComingSelector = (state: PharmacyRoot) =>
  favoritePharmacyDrugDetailsIsLoadingSelector(state) || state.pharmacy.isFavoritePharmacySaving;

export const favoritePharmacyDrugDetailsSelector = (state: PharmacyRoot) =>
  favoritePharmacyDrugPriceDetailsResponseSelector(state)?.pharmacyDrugPrices.at(0);

export const favoritePharmacyDrugPricePharmacySelector = (state: PharmacyRoot) =>
  favoritePharmacyDrugDetailsSelector(state)?.pharmacies.at(0);

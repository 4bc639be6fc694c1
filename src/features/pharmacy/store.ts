export { pharmacySagas } from './core/sagas';
export { getPharmacyRxHome, pharmacySlice } from './core/slice';

export { pharmacySagas } from './core/sagas/watchers';
export { getPharmacyRxHome, pharmacySlice } from './core/slice';

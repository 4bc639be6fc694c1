export { getPharmacyRxHome, pharmacySlice } from './core/slice';

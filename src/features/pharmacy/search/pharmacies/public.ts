export { PharmacySearchLocationCard } from './PharmacyLocationCard';

import '../texts';

export { PharmacySearchLocationCard } from './PharmacyLocationCard';

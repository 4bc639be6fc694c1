export { CoverageCard } from './components/CoverageCard';
export type { CoverageRecord, UICoverageCard } from './types';
export { useCoverages, usePharmacyCoverageCards } from './useCoverages';

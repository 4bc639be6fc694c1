import './cardTexts';

export { CoverageCard } from './components/CoverageCard';
export type { CoveragePlan, CoverageRecord, CoverageResponse, UICoverageCard } from './types';
export { useCoverages, usePharmacyCoverageCards } from './useCoverages';

import { isDentalClaimCategory, isMedicalClaimCategory, isPharmacyClaimCategory } from '../claimCategory';
import type { ClaimDetailRecord } from '../types';

import { MedicalDentalCostCard } from './MedicalDentalCostCard';
import { PharmacyCostCard } from './PharmacyCostCard';

/** Renders nothing for an unknown category. */
export function ClaimCosts({ claim }: { claim: ClaimDetailRecord }) {
  const category = claim.insuranceClaimCategory;
  if (isMedicalClaimCategory(category) || isDentalClaimCategory(category)) {
    return <MedicalDentalCostCard claimDetails={claim} category={category} />;
  }
  return isPharmacyClaimCategory(category) ? <PharmacyCostCard claimDetails={claim} /> : null;
}

import { memo } from 'react';

import { DentalIcon } from '@ui/icons/DentalIcon';
import { MedicalIcon } from '@ui/icons/MedicalIcon';
import { RxIcon } from '@ui/icons/RxIcon';

import { isDentalClaimCategory, isMedicalClaimCategory, isPharmacyClaimCategory } from '../claimCategory';

/** Renders nothing for an unknown category. */
export const ClaimCategoryIcon = memo(function ClaimCategoryIcon({ category }: { category?: string }) {
  if (isPharmacyClaimCategory(category)) {
    return <RxIcon color="$claimsLinkColor" testID="past-claims-drug-icon" />;
  }
  if (isMedicalClaimCategory(category)) {
    return <MedicalIcon color="$claimsLinkColor" testID="past-claims-medical-icon" />;
  }
  if (isDentalClaimCategory(category)) {
    return <DentalIcon color="$claimsLinkColor" testID="past-claims-dental-icon" />;
  }
  return null;
});

import { getPatientDisplayName } from '../patient';
import type { Claim } from '../types';

import type { ClaimCardProps } from './ClaimCard';

/** What a card shows of a claim. */
export const claimCardContent = (claim: Claim): ClaimCardProps => ({
  claimId: claim.claimId,
  heading: claim.billingProvider?.name ?? '',
  insuranceClaimCategory: claim.insuranceClaimCategory,
  member: getPatientDisplayName(claim),
  serviceDate: claim.billingBeginDate,
  status: claim.claimStatusDescription,
  total: claim.totalBilled,
  youMayOwe: claim.patientShareAmount,
});

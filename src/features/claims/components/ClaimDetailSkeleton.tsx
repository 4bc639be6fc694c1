import { BaseSkeleton } from '@ui/components/BaseSkeleton';
import { Card } from '@ui/components/Card';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { Column } from '@ui/primitives/Box';

import { CLAIM_CATEGORIES } from '../claimCategory';
import { CLAIM_STATUSES } from '../claimStatus';
import type { ClaimDetailRecord } from '../types';

import { ClaimOverview } from './ClaimOverview';

const placeholder: ClaimDetailRecord = {
  billingProvider: { name: 'Family Medicine Group' },
  claimStatusDescription: CLAIM_STATUSES.FULLY_PAID,
  insuranceClaimCategory: CLAIM_CATEGORIES.MEDICAL,
  patient: { firstName: 'Member', lastName: 'Name' },
  billingBeginDate: '2020-01-01',
  documentControlNumber: '000000000000',
  eobAvailable: true,
};

/** Skeleton for the claim detail screen. */
export const ClaimDetailSkeleton = () => (
  <SkeletonContext value={{ isLoading: true }}>
    <Column testID="claim-detail-loading">
      <ClaimOverview claim={placeholder} />
      <Card containerStackProps={{ mt: 20, paddingVertical: 20, gap: 20 }}>
        {(['50%', '85%', '70%', '80%'] as const).map((width) => (
          <BaseSkeleton key={width} height={20} width={width} />
        ))}
      </Card>
    </Column>
  </SkeletonContext>
);

import { useTranslation } from 'react-i18next';

import { CheckboxFilter } from '@ui/filters/components/CheckboxFilter';
import type { FilterSet } from '@ui/filters/model';

import { ClaimFilterType } from '../claimFilterTypes';
import type { extractUniqueClaimStatuses } from '../filterOptions';

interface ClaimInsuranceStatusFilterProps {
  pendingActiveFilterUpdates: FilterSet;
  uniqueClaimStatusDescriptions: ReturnType<typeof extractUniqueClaimStatuses>;
  onCheckedChange: (chosen: readonly string[], status: string) => void;
  testID?: string;
}

/** Statuses are shown as the server sends them, already in the member's language. */
export const ClaimInsuranceStatusFilter = ({
  pendingActiveFilterUpdates,
  uniqueClaimStatusDescriptions,
  onCheckedChange,
  testID = 'claim-insurance-status-filter-container',
}: ClaimInsuranceStatusFilterProps) => {
  const { t } = useTranslation();
  const type = ClaimFilterType.CLAIM_STATUS_DESCRIPTION;
  return (
    <CheckboxFilter
      label={t('components.claimInsuranceStatusFilter.filterLabel')}
      options={uniqueClaimStatusDescriptions
        .map(({ claimId, claimStatusDescription: status = '' }, position) => ({
          id: [type, claimId, status, position].join('-'),
          value: status,
          label: status,
        }))
        .filter(({ label }) => label)}
      chosen={pendingActiveFilterUpdates.activeFilters[type]}
      onCheckedChange={onCheckedChange}
      testID={testID}
    />
  );
};

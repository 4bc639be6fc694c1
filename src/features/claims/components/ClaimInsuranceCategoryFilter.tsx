import { useTranslation } from 'react-i18next';

import { CheckboxFilter } from '@ui/filters/components/CheckboxFilter';
import type { FilterSet } from '@ui/filters/model';

import {
  CLAIM_CATEGORIES,
  getClaimCategoryLabel,
  isDentalClaimCategory,
  isMedicalClaimCategory,
  isPharmacyClaimCategory,
} from '../claimCategory';
import { ClaimFilterType } from '../claimFilterTypes';
import type { extractUniqueClaimCategories } from '../filterOptions';

interface ClaimInsuranceCategoryFilterProps {
  pendingActiveFilterUpdates: FilterSet;
  uniqueInsuranceClaimCategories: ReturnType<typeof extractUniqueClaimCategories>;
  onCheckedChange: (chosen: readonly string[], category: string) => void;
}

const inEnglish = (category: string): string => {
  if (isMedicalClaimCategory(category)) return CLAIM_CATEGORIES.MEDICAL;
  if (isDentalClaimCategory(category)) return CLAIM_CATEGORIES.DENTAL;
  return isPharmacyClaimCategory(category) ? CLAIM_CATEGORIES.PHARMACY : category;
};

/** Categories without a label aren't offered. */
export const ClaimInsuranceCategoryFilter = ({
  pendingActiveFilterUpdates,
  uniqueInsuranceClaimCategories,
  onCheckedChange,
}: ClaimInsuranceCategoryFilterProps) => {
  const { t } = useTranslation();
  const labels = {
    coverageTypeMedical: t('components.claimInsuranceCategoryFilter.coverageTypeMedical'),
    coverageTypeDental: t('components.claimInsuranceCategoryFilter.coverageTypeDental'),
    coverageTypePrescription: t('components.claimInsuranceCategoryFilter.coverageTypePrescription'),
  };
  const type = ClaimFilterType.INSURANCE_CLAIM_CATEGORY;
  return (
    <CheckboxFilter
      label={t('components.claimInsuranceCategoryFilter.filterLabel')}
      options={uniqueInsuranceClaimCategories
        .map(({ claimId, insuranceClaimCategory: category = '' }, position) => ({
          id: [type, claimId, category, position].join('-'),
          value: category,
          label: getClaimCategoryLabel(labels, inEnglish(category)),
        }))
        .filter(({ label }) => label)}
      chosen={pendingActiveFilterUpdates.activeFilters[type]}
      onCheckedChange={onCheckedChange}
    />
  );
};

import { useFeaturePermission } from '@core/api/resourceHooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';

// For a member with both links, both of these are true.

/** The current providers are shown as medical groups, and a change begins with the survey. */
export const useIsMedicalGroupView = () => useFeaturePermission(RESOURCE_NAME.MEDICAL_GROUP);

/** The search finds PCPs only. */
export const useIsPcpSearchMode = () => useFeaturePermission(RESOURCE_NAME.PRIMARY_CARE_PROVIDERS);

/** Which group of texts the view and its terms use. */
export type DetailsKey = 'pcpDetails' | 'medicalGroupDetails';

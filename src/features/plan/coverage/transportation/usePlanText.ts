import { useTranslation } from 'react-i18next';

import type { transportationTexts } from '@resources/translations/screens/transportation';

import type { TransportationPlanType } from './planType';

type KeysOf<Union> = Union extends object ? keyof Union : never;
type PlanTextName = KeysOf<
  (typeof transportationTexts.transportationCoverage.planTypes)[TransportationPlanType]
>;

/** Reads the texts of one plan type. An empty text means that its block doesn't apply. */
export function usePlanText(planType: TransportationPlanType) {
  const { t } = useTranslation();
  return (name: PlanTextName): string => t(`screens.transportationCoverage.planTypes.${planType}.${name}`);
}

import type { transportationTexts } from '@resources/translations/screens/transportation';

/** Each type has its own record of texts and phone numbers. */
export type TransportationPlanType = keyof typeof transportationTexts.transportationCoverage.planTypes;

const typesByGroupNumber = new Map<string | undefined, TransportationPlanType>([
  ['VCAIDT', 'CALVESSA'],
  ['VCAIDD', 'CALVESSA'],
  ['VCAIDL', 'CALVESSA'],
  ['VCAIDC', 'CALVESSA'],
  ['VCAIDY', 'CALVESSA'],
  ['0927ID', 'QV-DUALTRA'],
  ['ZCAIDS', 'QZ-PELLUM'],
  ['X72100', 'QX-MC'],
  ['ZCAIDT', 'QZ-PELLUM-KIDS'],
  ['ZCAIDM', 'QZ-PELLUM-KIDS'],
  ['ZCAIDC', 'QZ-CHIP'],
]);

const typesByEntityCode = new Map<string | undefined, TransportationPlanType>([
  ['QV1', 'QV-MAPD'],
  ['QW1', 'QW-MAPD'],
  ['QX1', 'QX-MAPD'],
  ['QY1', 'QY-MAPD'],
  ['QZ1', 'QZ-MAPD'],
]);

/** A known group number decides; any other group has its region's Medicare Advantage benefit. */
export const getTransportationPlanType = (plan: {
  groupNumber?: string;
  corporateEntityCode?: string;
}): TransportationPlanType | undefined =>
  typesByGroupNumber.get(plan.groupNumber) ?? typesByEntityCode.get(plan.corporateEntityCode);

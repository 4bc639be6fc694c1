import { i18n } from '@resources/i18n';

import type { MonographDetails } from '../types/drugs';

export function generateCoverageStatusLabel(isCovered?: boolean, hasRequirements?: boolean): string {
  if (!isCovered) return i18n.t('screens.drugDetails.coverageStatus.notCovered');
  return i18n.t(
    `screens.drugDetails.coverageStatus.${hasRequirements ? 'coveredWithRequirements' : 'covered'}`,
  );
}

export function generateCoverageStatusVariant(
  isCovered?: boolean,
  hasRequirements?: boolean,
): 'danger' | 'warning' | 'success' {
  if (!isCovered) return 'danger';
  return hasRequirements ? 'warning' : 'success';
}

/** "A, B and C". Hermes has no `Intl.ListFormat`. */
export function generateCoverageRequirementsMessage(
  quantityLimit?: boolean,
  priorAuth?: boolean,
  stepTherapy?: boolean,
): string {
  const parts = Object.entries({ quantityLimit, priorAuth, stepTherapy })
    .filter(([, applies]) => applies)
    .map(([name]) => i18n.t(`screens.drugDetails.${name}`));
  const last = parts.pop() ?? '';
  return parts.length > 0 ? `${parts.join(', ')} ${i18n.t('screens.drugDetails.and')} ${last}` : last;
}

export interface MonographSection {
  readonly heading: string;
  readonly keys: readonly string[];
}

const section = (name: string, ...keys: string[]): MonographSection => ({
  heading: i18n.t(`screens.drugDetails.monographDetails.${name}`),
  keys,
});

export const monographDetailsMap: readonly MonographSection[] = [
  section('interactions', 'coi-os'),
  section('fdaWarning', 'war-os'),
  section('commonUses', 'yya-os'),
  section('precautions', 'yye-os'),
  section('howToUse', 'yyc-os', 'yyd-os', 'yyi-os'),
  section('sideEffects', 'yyh-os', 'yyf-os'),
  section('disclaimer', 'dis-os', 'yyj-os'),
];

export const filterMonographDetails = (monograph: MonographDetails = {}): MonographSection[] =>
  monographDetailsMap.filter(({ keys }) => keys.some((key) => key in monograph));

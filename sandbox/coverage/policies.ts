import type { CoverageType } from '../../src/core/plan/coverageType';
import type {
  CoverageMember,
  CoveragePlan,
  CoverageRecord,
  PlanInfo,
} from '../../src/features/plan/coverage/types';
import { subscriberIdOf } from '../idCards/cards.ts';
import type { Language } from '../language.ts';
import type { Localized, Person, SandboxMember, SandboxPlan } from '../members/types.ts';
import { networkOnlyLimits, secondPolicyId, type PlanLimits } from '../spending/limits.ts';

import { benefitHighlights, copays } from './highlights.ts';
import { transportationBenefits } from './transportation.ts';

const typeNames: Record<CoverageType, Localized> = {
  medical: { en: 'Medical', es: 'Médica' },
  dental: { en: 'Dental', es: 'Dental' },
  prescriptionDrug: { en: 'Prescription Drug', es: 'Medicamentos con receta' },
  vision: { en: 'Vision', es: 'Vista' },
  transportation: { en: 'Transportation', es: 'Transporte' },
};

const relationshipCodes = { subscriber: 'SUB', spouse: 'SPS', child: 'DEP' };

const accessHopeByMember: Record<string, string> = {
  elena: 'EXPANDED',
  marcus: 'EXPANDED',
  victor: 'GENERAL',
};

/** The Keswin program is for children; in the sandbox, those born in this year or later. */
const keswinBirthYear = '2015';

/** The policies that `member` holds under `plan`, in the year `year`. */
export function coveragesOf(
  member: SandboxMember,
  plan: SandboxPlan,
  year: number,
  language: Language,
): CoverageRecord[] {
  const { family } = member;
  const { benefitsType, planType, policyStatus } = plan.record;
  const isPast = policyStatus === 'Cancelled';
  const period = {
    start: `${isPast ? year - 2 : year}-01-01`,
    end: isPast ? `${year - 2}-12-31` : '9999-12-31',
  };

  const toMember = (person: Person): CoverageMember => ({
    memberId: person.memberId,
    mid: Number(person.mid),
    firstName: person.firstName,
    lastName: person.lastName,
    dateOfBirth: person.dateOfBirth,
    relationshipTypeCode: relationshipCodes[person.relationship],
    policyEffectiveDates: period,
    showKeswin: person.dateOfBirth >= keswinBirthYear,
  });

  const cardFor = (type: CoverageType) => {
    if (type === 'dental') return 'dental';
    return type === 'prescriptionDrug' && benefitsType.includes('Pharmacy') ? 'pharmacy' : 'medical';
  };

  const planOf = (type: CoverageType, planName: string, info: PlanInfo): CoveragePlan => ({
    type: typeNames[type][language],
    planName,
    planInfo: {
      effectiveDate: period.start,
      endDate: period.end,
      groupNumber: plan.policyId.slice(0, 6),
      idNumber: subscriberIdOf(cardFor(type), family[0]),
      productType: info.planType,
      ...info,
    },
  });

  const medical = (type: string, limits: PlanLimits): CoveragePlan => ({
    ...planOf('medical', `Velorin ${type}`, { planType: type }),
    benefitHighlights: benefitHighlights(limits.medical ?? {}, language),
    accessHope: accessHopeByMember[member.id],
  });

  const dental = (covered: readonly Person[]): CoveragePlan => ({
    ...planOf('dental', 'Velorin Dental PPO', { planType: 'PDENT' }),
    // The dental system fills its text fields up with blanks.
    dentalMembers: covered.map(({ firstName, lastName, dateOfBirth }) => ({
      firstName: firstName.padEnd(20),
      lastName: lastName.padEnd(30),
      dateOfBirth,
    })),
  });

  const [mainType] = planType.split(', ');
  const hasMedical = benefitsType.includes('Medical');
  const hasDental = benefitsType.includes('Dental');
  const rides = transportationBenefits[plan.policyId];
  // The order in which the server sends members and plans is not the order in which they are shown.
  const members = family.map(toMember).reverse();

  const first: CoverageRecord = {
    policyId: plan.policyId,
    members,
    dental: hasDental ? dental(family) : null,
    medical: hasMedical ? medical(mainType, plan.spending?.limits ?? networkOnlyLimits) : null,
    prescriptionDrug: plan.features.includes('find-care-rx')
      ? {
          ...planOf('prescriptionDrug', 'Velorin Rx Plus', {
            planType: mainType,
            rxBin: '610455',
            rxPCN: 'QVRX',
          }),
          copays: copays(language),
        }
      : null,
    vision: hasMedical && hasDental ? planOf('vision', 'Velorin Vision', { planType: 'VISION' }) : null,
    ...(rides && {
      transportation: {
        ...planOf('transportation', 'Velorin Rides', {
          planType: mainType,
          groupNumber: rides.groupNumber,
          // Stands for an unknown date.
          effectiveDate: '0001-01-01',
        }),
        corporateEntityCode: rides.corporateEntityCode,
      },
    }),
  };

  const secondLimits = plan.spending?.secondPolicy;
  if (!secondLimits) return [first];
  const adults = family.filter(({ relationship }) => relationship !== 'child');
  return [
    first,
    {
      policyId: secondPolicyId(plan.policyId),
      members,
      medical: medical('HMO', secondLimits),
      dental: dental(adults),
    },
  ];
}

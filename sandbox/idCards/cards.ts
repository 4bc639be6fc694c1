import type { IdCardContent, IdCardType } from '../../src/features/plan/idcards/types.ts';
import { fullName } from '../format.ts';
import type { Person, SandboxMember, SandboxPlan } from '../members/types.ts';
import { networkOnlyLimits, secondPolicyId, type Limits, type PlanLimits } from '../spending/limits.ts';

export interface Card {
  policyId: string;
  type: IdCardType;
  holder: Person;
  content: IdCardContent;
  /** Without images the app renders a temporary card. */
  hasImages: boolean;
}

/** The identification number on the card. */
export const subscriberIdOf = (type: IdCardType, { memberId }: Person) =>
  `QV${type[0].toUpperCase()}${memberId}`;

const types: IdCardType[] = ['medical', 'dental', 'pharmacy'];

const customerService = { label: 'Customer Service', phoneNumber: '18005550142' };
const providerLocator = { label: 'Provider Locator', phoneNumber: '18005550117' };
const pharmacyProgram = { label: 'Pharmacy Program', phoneNumber: '18005550163' };
const nurseline = { label: '24/7 Nurseline', phoneNumber: '1 (800) 555-0186' };

const amounts = ([individual, family]: Limits) => [
  `Individual $${individual.toLocaleString('en-US')}`,
  ...(family !== undefined ? [`Family $${family.toLocaleString('en-US')}`] : []),
];

/** The limits of the main network, as the spending screens show them. */
function costShareOf(limits: PlanLimits['medical']) {
  const [main] = Object.values(limits ?? {});
  return {
    ...(main?.deductible && { deductible: amounts(main.deductible) }),
    ...(main?.outOfPocket && { outOfPocket: amounts(main.outOfPocket) }),
  };
}

const drugCosts = { rxDeductible: amounts([150, 300]), rxOutOfPocket: amounts([2000, 4000]) };
const routing = { rxBin: '610455', rxPcn: 'QVRX' };

function benefitsOf(type: IdCardType, plan: SandboxPlan): IdCardContent {
  const limits = plan.spending?.limits ?? networkOnlyLimits;
  if (type === 'dental') {
    return {
      productType: 'Dental PPO',
      contacts: [customerService, providerLocator],
      costShare: costShareOf(limits.dental),
    };
  }
  if (type === 'pharmacy') {
    return {
      ...routing,
      productType: 'Rx',
      contacts: [customerService, pharmacyProgram],
      costShare: drugCosts,
    };
  }
  const hasDrugs = Boolean(plan.pharmacyFeatures);
  return {
    ...(hasDrugs && routing),
    productType: plan.record.planType?.split(',')[0],
    contacts: [customerService, providerLocator, nurseline, ...(hasDrugs ? [pharmacyProgram] : [])],
    costShare: {
      ...costShareOf(limits.medical),
      ...(hasDrugs && drugCosts),
    },
  };
}

/** The second policy under the plan: another network, without drug benefits. */
function secondPolicyOf(plan: SandboxPlan): SandboxPlan | undefined {
  const { spending, policyId, record } = plan;
  return (
    spending?.secondPolicy && {
      ...plan,
      policyId: secondPolicyId(policyId),
      record: { ...record, planType: 'HMO' },
      pharmacyFeatures: undefined,
      spending: { ...spending, limits: spending.secondPolicy },
    }
  );
}

/** One card per kind of benefit. That of a second policy, and Walter's, have no images yet. */
export function cardsOf(member: SandboxMember, plan: SandboxPlan, holder: Person): Card[] {
  if (plan.record.policyStatus !== 'Active') return [];
  const [subscriber] = member.family;
  const card = (policy: SandboxPlan, type: IdCardType, hasImages: boolean): Card => ({
    policyId: policy.policyId,
    type,
    holder,
    hasImages,
    content: {
      corpCode: 'QV1',
      subscriberName: fullName(subscriber),
      subscriberId: subscriberIdOf(type, subscriber),
      groupNumber: policy.policyId.slice(0, 6),
      ...benefitsOf(type, policy),
    },
  });
  const cards = types
    .filter((type) => plan.record.benefitsType?.toLowerCase().includes(type))
    .map((type) => card(plan, type, member.id !== 'walter'));
  const second = secondPolicyOf(plan);
  return second ? [...cards, card(second, 'medical', false)] : cards;
}

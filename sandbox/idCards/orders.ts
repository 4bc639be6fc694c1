import type {
  IdCardOrderInfo,
  IdCardOrderRequest,
  OrderAddress,
} from '../../src/features/plan/idcards/types.ts';
import { fullName } from '../format.ts';
import type { SandboxMember, SandboxPlan } from '../members/types.ts';
import { homeTown } from '../places.ts';

import { cardsOf } from './cards.ts';

/** Where cards go if the account has no mailing address. */
export const enrollmentAddress: OrderAddress = {
  streetAddress: '95 Linden Avenue',
  city: homeTown.city,
  state: homeTown.state,
  zipCode: homeTown.zip,
};

const cardTypes = { medical: 'Medical', dental: 'Dental', pharmacy: 'Drug' };

/** The order record before any order. Pharmacy cards that come with a medical card can't be ordered. */
export function newOrderInfo(member: SandboxMember, plan: SandboxPlan): IdCardOrderInfo {
  const members = member.family.map((person) => ({
    mid: Number(person.mid),
    name: fullName(person),
    relationship: person.relationship,
    cards: cardsOf(member, plan, person)
      .filter(({ policyId }) => policyId === plan.policyId)
      .map(({ type }, index) => ({
        cardType: cardTypes[type],
        requestExists: false,
        suppressed: type === 'pharmacy' && index > 0,
      })),
  }));
  return {
    mid: Number(member.family[0].mid),
    policyId: plan.policyId,
    tremaluxAccountNumber: plan.policyId.slice(0, 6),
    subscriberSequenceNumber: 1,
    corporateEntityCode: 'QV1',
    hmo: plan.record.planType === 'HMO',
    ...(plan.record.lineOfBusiness === 'Retail' ? { members: [], retailMembers: members } : { members }),
  };
}

/** Marks the ordered cards in the record, or returns why the order is refused. */
export function placeOrder(info: IdCardOrderInfo, order: IdCardOrderRequest): string | undefined {
  if (order.policyId !== info.policyId || order.mid !== String(info.mid)) return 'The policy is unknown.';
  if (!order.orderAddress?.zipCode || !order.orderReason) return 'The address or the reason is missing.';
  const [ordered] = order.members ?? order.retailMembers ?? [];
  const cards = (info.retailMembers ?? info.members)
    ?.find(({ mid }) => mid === ordered?.mid)
    ?.cards?.filter(({ cardType }) => ordered.cards?.some((card) => card.cardType === cardType));
  if (!cards?.length) return 'The member or the cards are unknown.';
  if (cards.some((card) => card.requestExists || card.suppressed)) return 'A card cannot be ordered.';
  cards.forEach((card) => (card.requestExists = true));
  return undefined;
}

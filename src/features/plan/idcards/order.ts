import type { TFunction } from 'i18next';

import { textOf, textOrEmpty } from '@core/api/normalize';

import {
  ID_CARD_TYPE,
  type IdCardMember,
  type IdCardOrderInfo,
  type IdCardOrderRequest,
  type IdCardType,
  type OrderAddress,
  type OrderInfoCard,
  type OrderInfoMember,
} from './types';

export const ORDER_ID_CARD_TYPE = {
  MEDICAL: 'Medical',
  DENTAL: 'Dental',
  PHARMACY: 'Pharmacy',
  PRESCRIPTION: 'Drug',
  MEDICAL_DENTAL: 'Medical and Dental Combined',
  MEDICAL_PRESCRIPTION: 'Medical and Drug Combined',
  MEDICAL_DENTAL_PRESCRIPTION: 'Medical Dental and Drug Combined',
} as const;

const typeKeys = new Map<string, IdCardType | 'prescription'>([
  ...Object.values(ID_CARD_TYPE).map((type) => [type, type] as const),
  [ORDER_ID_CARD_TYPE.MEDICAL, 'medical'],
  [ORDER_ID_CARD_TYPE.DENTAL, 'dental'],
  [ORDER_ID_CARD_TYPE.PHARMACY, 'pharmacy'],
  [ORDER_ID_CARD_TYPE.PRESCRIPTION, 'prescription'],
  [ORDER_ID_CARD_TYPE.MEDICAL_DENTAL, 'medical'],
  [ORDER_ID_CARD_TYPE.MEDICAL_PRESCRIPTION, 'medical'],
  [ORDER_ID_CARD_TYPE.MEDICAL_DENTAL_PRESCRIPTION, 'medical'],
]);

function translateIdCardType(type: string, t: TFunction): string {
  const key = typeKeys.get(type);
  return key ? t(`screens.orderIdCards.types.${key}`) : type;
}

/** Relatives can have the same name, so the name only identifies an entry that has no id. */
function findMember(members: OrderInfoMember[] | undefined, { mid, name }: IdCardMember) {
  const isNamed = (member: OrderInfoMember) =>
    name && textOf(member.name)?.toLowerCase() === name.toLowerCase();
  return (
    members?.find((member) => textOf(member.mid) === mid) ??
    members?.find((member) => !textOf(member.mid) && isNamed(member))
  );
}

/** The member's entry in the order record, or the member as given if there is no list to search. */
export function findOrderInfoForMember(
  member: IdCardMember,
  info: IdCardOrderInfo | null,
): OrderInfoMember | undefined {
  if (!info?.members && !info?.retailMembers) return member;
  return findMember(info.members, member) ?? findMember(info.retailMembers, member);
}

const isOrderable = ({ requestExists, suppressed }: OrderInfoCard) => !requestExists && !suppressed;

/** The names of the cards that can be ordered or, if there is none, of all cards. */
export function cardsAvailableToOrder(orderFor: OrderInfoMember | undefined, type: IdCardType, t: TFunction) {
  if (!orderFor) return { cards: [], canOrder: false };
  const all = orderFor.cards?.length ? orderFor.cards : [{ cardType: type }];
  const orderable = all.filter(isOrderable);
  const canOrder = orderable.length > 0;
  const cards = (canOrder ? orderable : all).map(({ cardType }) =>
    translateIdCardType(textOrEmpty(cardType), t),
  );
  return { cards, canOrder };
}

export function constructDisplayableAddress(address: OrderAddress | undefined): string {
  if (!address) return '';
  const part = (name: keyof OrderAddress) => textOrEmpty(address[name]);
  return `${part('streetAddress')} \n${part('city')}, ${part('state')} ${part('zipCode')}`;
}

export function createOrderRequestBody(
  selectedMember: IdCardMember,
  orderAddress: OrderAddress | undefined,
  info: IdCardOrderInfo,
): IdCardOrderRequest {
  const member = findMember(info.members, selectedMember);
  const retailMember = findMember(info.retailMembers, selectedMember);
  return {
    mid: textOf(info.mid) && String(info.mid),
    policyId: info.policyId,
    tremaluxAccountNumber: info.tremaluxAccountNumber,
    subscriberSequenceNumber: info.subscriberSequenceNumber,
    corporateEntityCode: info.corporateEntityCode,
    members: member && [{ ...member, cards: member.cards?.filter(isOrderable) }],
    isHmo: info.hmo,
    retailMembers: retailMember && [retailMember],
    orderAddress,
    orderReason: 'UPortaviaIDC|3',
  };
}

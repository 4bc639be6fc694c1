import { isRecord, phoneOf, recordsOf, textOf, textOrEmpty, withTexts } from '@core/api/normalize';

import {
  ID_CARD_TYPE,
  type IdCardContent,
  type IdCardOrderInfo,
  type IdCardPolicy,
  type IdCardResponse,
  type Link,
  type OrderAddressResponse,
  type OrderInfoMember,
} from './types';

type Raw<Data> = Data | null | undefined;

const textsOf = (list: unknown): string[] =>
  Array.isArray(list) ? list.flatMap((entry) => textOf(entry) ?? []) : [];

/** A link without a URL counts as missing. */
const linksOf = (links: Raw<Partial<Record<string, Link>>>) =>
  Object.fromEntries(
    Object.entries(links ?? {}).filter(([, link]) => typeof link?.href === 'string' && link.href),
  );

/** The Base64 data alone. Some images come as data URLs, or with line breaks, which a browser rejects. */
const imageOf = (image: unknown) => textOf(image)?.replace(/^data:[^,]*,|\s/g, '');

function normalizeContent(content: IdCardContent): IdCardContent {
  const { contacts, idCardImages, costShare, _links } = content;
  return {
    ...withTexts(
      content,
      'corpCode',
      'subscriberId',
      'groupNumber',
      'rxBin',
      'rxPcn',
      'subscriberName',
      'productType',
    ),
    contacts: recordsOf(contacts)
      .map((contact) => ({ ...withTexts(contact, 'label'), phoneNumber: phoneOf(contact.phoneNumber) ?? '' }))
      .filter(({ phoneNumber }) => phoneNumber),
    idCardImages: { front: imageOf(idCardImages?.front), back: imageOf(idCardImages?.back) },
    costShare: {
      deductible: textsOf(costShare?.deductible),
      outOfPocket: textsOf(costShare?.outOfPocket),
      rxDeductible: textsOf(costShare?.rxDeductible),
      rxOutOfPocket: textsOf(costShare?.rxOutOfPocket),
    },
    _links: linksOf(_links),
  };
}

function normalizePolicy(policy: IdCardPolicy): IdCardPolicy {
  const normalized: IdCardPolicy = { policyId: textOf(policy.policyId) };
  for (const type of Object.values(ID_CARD_TYPE)) {
    const content = policy[type];
    if (isRecord(content)) normalized[type] = normalizeContent(content);
  }
  return normalized;
}

/** An empty body is a failure. It doesn't mean that the member has no cards or no address. */
function assertBody(body: unknown): void {
  if (!isRecord(body)) throw new Error('The ID card response is empty.');
}

export function normalizeIdCards(response: IdCardResponse): IdCardResponse {
  assertBody(response);
  return {
    mid: textOf(response.mid),
    members: recordsOf(response.members)
      .map((member) => ({
        ...withTexts(member, 'mid', 'name', 'dateOfBirth'),
        _links: linksOf(member._links),
      }))
      .filter(({ mid }) => mid),
    idCards: recordsOf(response.idCards).map(normalizePolicy),
  };
}

/** A missing list stays missing, and other fields stay as they are: these records go back to the server. */
const orderMembersOf = (members: Raw<OrderInfoMember[]>) =>
  Array.isArray(members)
    ? recordsOf(members).map((member) => ({
        ...member,
        cards: Array.isArray(member.cards) ? recordsOf(member.cards) : undefined,
      }))
    : undefined;

export function normalizeOrderInfo(info: IdCardOrderInfo): IdCardOrderInfo {
  assertBody(info);
  return {
    ...info,
    members: orderMembersOf(info.members),
    retailMembers: orderMembersOf(info.retailMembers),
  };
}

/** Without a street and a town, cards can't be mailed, so nothing can be ordered. */
export function normalizeOrderAddress({ orderAddress }: OrderAddressResponse): OrderAddressResponse {
  const { streetAddress, city, zipCode } = orderAddress ?? {};
  const isGiven = (part: unknown) => textOrEmpty(part).trim() !== '';
  if (!isGiven(streetAddress) || !(isGiven(city) || isGiven(zipCode))) {
    throw new Error('The mailing address is missing.');
  }
  return { orderAddress };
}

import { i18n } from '@resources/i18n';

import { cardsAvailableToOrder, createOrderRequestBody, findOrderInfoForMember } from './order';

const father = { mid: 1, name: 'VICTOR SALAZAR' };
const son = { mid: 3, name: 'VICTOR SALAZAR' };
const daughter = { name: 'LUCIA SALAZAR' };
const open = { cardType: 'Medical and Drug Combined', extra: 1 };
const requested = { cardType: 'Dental', requestExists: true };
const suppressed = { cardType: 'Vision', suppressed: true };

it.each([
  ['by id, although a namesake comes first', { mid: '3', name: 'Victor Salazar' }, son],
  ['by name, in any case, if the entry has no id', { mid: '9', name: 'lucia salazar' }, daughter],
  ['not by the name of a relative with another id', { mid: '9', name: 'Victor Salazar' }, undefined],
  ['not by a missing name', { mid: '9' }, undefined],
])('finds the member %s', (_, member, expected) => {
  expect(findOrderInfoForMember(member, { members: [{ mid: 0 }, father, son, daughter] })).toBe(expected);
});

it.each([
  [[requested, open, suppressed], ['Medical ID'], true],
  [[requested, suppressed], ['Dental ID', 'Vision'], false],
  [[], ['Pharmacy ID'], true],
])('lists the cards (%#)', (cards, names, canOrder) => {
  expect(cardsAvailableToOrder({ cards }, 'pharmacy', i18n.t)).toEqual({ cards: names, canOrder });
});

it("sends a group member's orderable cards, and a retail member unchanged", () => {
  const member = { ...son, cards: [requested, open, suppressed] };
  const account = {
    policyId: 5,
    tremaluxAccountNumber: 'A',
    subscriberSequenceNumber: 0,
    corporateEntityCode: 'QV1',
  };
  const info = { ...account, mid: 1, hmo: false, members: [father, member], retailMembers: [father, member] };
  expect(createOrderRequestBody({ mid: '3', name: son.name }, { city: 'Brenmoor' }, info)).toEqual({
    ...account,
    mid: '1',
    isHmo: false,
    members: [{ ...son, cards: [open] }],
    retailMembers: [member],
    orderAddress: { city: 'Brenmoor' },
    orderReason: 'UPortaviaIDC|3',
  });
});

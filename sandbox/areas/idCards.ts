import type {
  IdCardContent,
  IdCardOrderInfo,
  IdCardOrderRequest,
  IdCardResponse,
  OrderAddressResponse,
} from '../../src/features/plan/idcards/types.ts';
import { errorResponse } from '../errors.ts';
import { fullName } from '../format.ts';
import { cardsOf, type Card } from '../idCards/cards.ts';
import { cardImages } from '../idCards/images.ts';
import { enrollmentAddress, newOrderInfo, placeOrder } from '../idCards/orders.ts';
import { walletPass } from '../idCards/walletPass.ts';
import type { Person, SandboxPlan } from '../members/types.ts';
import { pdfResponse } from '../pdf.ts';
import { record } from '../recorder.ts';
import { planLink } from '../request.ts';
import { mailingAddressOf } from '../settings/accounts.ts';
import { remembered } from '../world.ts';

import type { PlanArea, PlanContext } from './area.ts';

const orderRecords = remembered(() => new Map<SandboxPlan, IdCardOrderInfo>());

/** Medicaid cards come as a PDF, and Medicare supplement cards are ordered without an order record. */
function contentOf(c: PlanContext, card: Card): IdCardContent {
  const program = c.var.plan.home?.subLineOfBusiness;
  const path = `${card.holder.mid}/${card.policyId}/${card.type}`;
  const orderLinks = {
    'idcard-order': planLink(c, 'id-card-order'),
    'order-address': planLink(c, 'id-card-order/address'),
    ...(program !== 'Medicare' && { 'idcard-order-info': planLink(c, 'id-card-order/info') }),
  };
  return {
    ...card.content,
    ...(card.hasImages && { idCardImages: cardImages(card) }),
    _links: {
      ...(card.policyId === c.var.plan.policyId && orderLinks),
      ...(card.hasImages && { 'apple-wallet': planLink(c, `id-cards/${path}/pass`) }),
      ...(program === 'Medicaid' && { 'tmg-images': planLink(c, `documents/id-cards/${path}`) }),
    },
  };
}

function responseFor(c: PlanContext, holder: Person): IdCardResponse {
  const { member, plan } = c.var;
  const cards = cardsOf(member, plan, holder);
  return {
    mid: holder.mid,
    members: member.family.map((person) => ({
      mid: person.mid,
      name: fullName(person),
      dateOfBirth: person.dateOfBirth,
      _links: { 'idcard-content': planLink(c, `id-card-info/${person.mid}`) },
    })),
    idCards: [...Map.groupBy(cards, ({ policyId }) => policyId)].map(([policyId, policyCards]) => ({
      policyId,
      ...Object.fromEntries(policyCards.map((card) => [card.type, contentOf(c, card)])),
    })),
  };
}

const holderOf = (c: PlanContext) => c.var.member.family.find(({ mid }) => mid === c.req.param('mid'));

function cardOf(c: PlanContext) {
  const holder = holderOf(c);
  const cards = holder ? cardsOf(c.var.member, c.var.plan, holder) : [];
  return cards.find(
    ({ policyId, type }) => policyId === c.req.param('policy') && type === c.req.param('type'),
  );
}

const notFound = () => errorResponse(404, 'The plan has no such card.');

/** Accepted orders are recorded as "idCardOrders". */
export const idCards: PlanArea = (routes, world) => {
  const orderInfoOf = ({ var: { member, plan } }: PlanContext) => {
    const info = orderRecords(world).get(plan) ?? newOrderInfo(member, plan);
    orderRecords(world).set(plan, info);
    return info;
  };

  routes.get('/id-card-info', (c) => c.json(responseFor(c, c.var.member)));

  routes.get('/id-card-info/:mid', (c) => {
    const holder = holderOf(c);
    return holder ? c.json(responseFor(c, holder)) : notFound();
  });

  routes.get('/id-cards/:mid/:policy/:type/pass', (c) => {
    const card = cardOf(c);
    return card
      ? c.body(walletPass(card), 200, { 'Content-Type': 'application/vnd.apple.pkpass' })
      : notFound();
  });

  routes.get('/documents/id-cards/:mid/:policy/:type', (c) => {
    const card = cardOf(c);
    if (!card) return notFound();
    const { subscriberId, groupNumber, productType } = card.content;
    return pdfResponse('Velorin Member ID Card', [
      `Member: ${fullName(card.holder)}`,
      `Identification Number: ${subscriberId}`,
      `Group Number: ${groupNumber}`,
      `Plan: ${productType}`,
    ]);
  });

  routes.get('/id-card-order/address', (c) =>
    c.json<OrderAddressResponse>({
      orderAddress: mailingAddressOf(world, c.var.member) ?? enrollmentAddress,
    }),
  );
  routes.get('/id-card-order/info', (c) => Response.json(orderInfoOf(c)));

  routes.post('/id-card-order', async (c) => {
    const order = await c.req.json<IdCardOrderRequest>().catch(() => undefined);
    const needsBody = c.var.plan.home?.subLineOfBusiness !== 'Medicare';
    const refusal = order ? placeOrder(orderInfoOf(c), order) : needsBody && 'The order has no body.';
    if (refusal) return errorResponse(400, refusal);
    record(world, 'idCardOrders', [order ?? { mid: c.var.member.mid }]);
    return c.body(null, 204);
  });
};

import type { ApiOutcome } from '@core/api/requestStore';
import { regionSiteUrl } from '@core/config/region';
import { createSelector } from '@core/store/createSelector';
import { formatPhoneNumber } from '@core/utils/phone';

import {
  ID_CARD_TYPE,
  IdCardSide,
  type IdCardContact,
  type IdCardContent,
  type IdCardDetail,
  type IdCardPolicy,
  type IdCardResponse,
  type IdCardTab,
  type UIIdCard,
} from './types';

type IdCardsState = Pick<ApiOutcome<IdCardResponse>, 'data'>;

const detail = (label: string, value = '', flags?: Partial<IdCardDetail>): IdCardDetail => ({
  label,
  value,
  translated: false,
  displayInfoIcon: false,
  isPhoneNumber: false,
  ...flags,
});

const transformFrontIdCardDetails = ({ subscriberId, groupNumber, rxBin, rxPcn }: IdCardContent) => [
  detail('idNumber', subscriberId, { translated: true, displayInfoIcon: true }),
  detail('groupNumber', groupNumber, { translated: true }),
  ...(rxBin ? [detail('RxBIN', rxBin, { displayInfoIcon: true })] : []),
  ...(rxPcn ? [detail('RxPCN', rxPcn, { displayInfoIcon: true })] : []),
];

const transformBackIdCardDetails = (contacts: IdCardContact[] = []) =>
  contacts.map(({ label = '', phoneNumber }) =>
    detail(label, formatPhoneNumber(phoneNumber), { isPhoneNumber: true }),
  );

function facesOf(tab: IdCardTab, content: IdCardContent): UIIdCard[] {
  const { corpCode, idCardImages: images, _links: links } = content;
  const shouldRenderTempCard = !(images?.front && images.back);
  const canOrder = Boolean(links?.['idcard-order'] && links['order-address']);
  const card = { ...tab, corpCode, shouldRenderTempCard, canOrder, links };
  const websiteUrl = corpCode ? regionSiteUrl(corpCode.slice(0, 2)).replace('https://', '') : '';
  return [
    {
      ...card,
      side: IdCardSide.Front,
      image: images?.front,
      details: transformFrontIdCardDetails(content),
      renderFrontInfo: shouldRenderTempCard ? content : undefined,
    },
    {
      ...card,
      side: IdCardSide.Back,
      image: images?.back,
      details: transformBackIdCardDetails(content.contacts),
      renderBackInfo: shouldRenderTempCard ? { ...content, websiteUrl } : undefined,
    },
  ];
}

/** The faces come in pairs: entry 2k is the front of card k, and entry 2k + 1 its back. */
const getAllIdCards = (idCards: IdCardPolicy[] = []): UIIdCard[] =>
  idCards.flatMap((policy) =>
    Object.values(ID_CARD_TYPE).flatMap((type) => {
      const content = policy[type];
      return content ? facesOf({ policyId: policy.policyId, type }, content) : [];
    }),
  );

const getAllIdCardTabs = (idCards?: IdCardPolicy[]): IdCardTab[] =>
  getAllIdCards(idCards)
    .filter(({ side }) => side === IdCardSide.Front)
    .map(({ policyId, type }) => ({ policyId, type }));

/** The index of the other face of the same card. */
export const otherFaceIndex = (index: number): number => (index % 2 === 0 ? index + 1 : index - 1);

const selectPolicies = ({ data }: IdCardsState) => data?.idCards;

export const selectAllIdCards = createSelector(selectPolicies, getAllIdCards);
export const selectAllTabs = createSelector(selectPolicies, getAllIdCardTabs);
export const selectAllMembers = ({ data }: IdCardsState) => data?.members;
export const selectActiveMember = ({ data }: IdCardsState) => data?.mid;

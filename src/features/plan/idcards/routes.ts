import type { Nested } from '@core/navigation/routes';

import type { IdCardMember, IdCardType, Link } from './types';

export const ID_CARD_ROUTE_NAMES = {
  ID_CARDS: 'IdCards',
  ORDER_ID_CARDS: 'OrderIdCards',
  ID_CARD_TERMS: 'IdCardTerms',
  PRE_CHAT_FORM: 'PreChatForm',
} as const;

export type IdCardRoutes = {
  IdCards: undefined;
  OrderIdCards: {
    orderInfoLink?: Link;
    orderAddressLink: Link;
    orderLink: Link;
    selectedMember: IdCardMember;
    selectedIdCardType: IdCardType;
  };
  IdCardTerms: { termKey: string; termValue: string };
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends IdCardRoutes {
    IdCardsEntry: Nested<IdCardRoutes>;
  }
}

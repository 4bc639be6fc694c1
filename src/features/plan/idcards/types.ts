/** In the order of a policy's cards. */
export const ID_CARD_TYPE = { MEDICAL: 'medical', DENTAL: 'dental', PHARMACY: 'pharmacy' } as const;
export type IdCardType = (typeof ID_CARD_TYPE)[keyof typeof ID_CARD_TYPE];

export const IdCardSide = { Front: 'front', Back: 'back' } as const;
export type CardSide = (typeof IdCardSide)[keyof typeof IdCardSide];

export interface Link {
  href: string;
}

export type IdCardLinks = Partial<
  Record<'idcard-order' | 'order-address' | 'idcard-order-info' | 'apple-wallet' | 'tmg-images', Link>
>;

export interface IdCardMember {
  mid: string;
  name?: string;
  dateOfBirth?: string;
  _links?: { 'idcard-content'?: Link };
}

export interface IdCardContact {
  label?: string;
  phoneNumber: string;
}

export type CostShare = Partial<
  Record<'deductible' | 'outOfPocket' | 'rxDeductible' | 'rxOutOfPocket', string[]>
>;

export interface IdCardContent {
  /** Starts with the two letters of the plan's region. */
  corpCode?: string;
  subscriberId?: string;
  groupNumber?: string;
  rxBin?: string;
  rxPcn?: string;
  subscriberName?: string;
  productType?: string;
  contacts?: IdCardContact[];
  /** Base64-encoded images. */
  idCardImages?: { front?: string; back?: string };
  costShare?: CostShare;
  _links?: IdCardLinks;
}

export type IdCardPolicy = { policyId?: string } & Partial<Record<IdCardType, IdCardContent>>;

export interface IdCardResponse {
  /** The member whose cards these are. */
  mid?: string;
  members?: IdCardMember[];
  idCards?: IdCardPolicy[];
}

export interface IdCardDetail {
  /** A key of the `global` texts if `translated`, otherwise the text to show. */
  label: string;
  translated: boolean;
  value: string;
  displayInfoIcon: boolean;
  isPhoneNumber: boolean;
}

export interface IdCardTab {
  policyId?: string;
  type: IdCardType;
}

export type BackCardInfo = IdCardContent & { websiteUrl: string };

/** One face of a card. */
export interface UIIdCard extends IdCardTab {
  corpCode?: string;
  image?: string;
  side: CardSide;
  details: IdCardDetail[];
  /** The card lacks an image, so both faces are rendered from its data. */
  shouldRenderTempCard: boolean;
  renderFrontInfo?: IdCardContent;
  renderBackInfo?: BackCardInfo;
  canOrder: boolean;
  links?: IdCardLinks;
}

export interface OrderAddress {
  streetAddress?: string;
  city?: string;
  state?: string;
  zipCode?: string;
}

export interface OrderAddressResponse {
  orderAddress?: OrderAddress;
}

export interface OrderInfoCard {
  cardType?: string;
  /** An order for this card is already open. */
  requestExists?: boolean;
  suppressed?: boolean;
}

export interface OrderInfoMember {
  mid?: number | string;
  name?: string;
  cards?: OrderInfoCard[];
}

/** The fields that an order returns to the server as they came. */
interface OrderAccount {
  policyId?: unknown;
  tremaluxAccountNumber?: unknown;
  subscriberSequenceNumber?: unknown;
  corporateEntityCode?: unknown;
  members?: OrderInfoMember[];
  retailMembers?: OrderInfoMember[];
}

export interface IdCardOrderInfo extends OrderAccount {
  mid?: number | string;
  hmo?: unknown;
}

export interface IdCardOrderRequest extends OrderAccount {
  mid?: string;
  isHmo?: unknown;
  orderAddress?: OrderAddress;
  orderReason: string;
}

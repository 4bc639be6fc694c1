import { useTranslation } from 'react-i18next';

import { cardsAvailableToOrder, constructDisplayableAddress, findOrderInfoForMember } from './order';
import { useOrderIdCardAddressStore, useOrderIdCardInfoStore } from './requestStores';
import type { IdCardMember, IdCardType } from './types';

/** What the order screen shows, from the mailing address and the order record. */
export function useOrderIdCardDisplayData(member: IdCardMember, type: IdCardType, hasOrderInfoLink: boolean) {
  const { t } = useTranslation();
  const addressStore = useOrderIdCardAddressStore();
  const infoStore = useOrderIdCardInfoStore();

  const stores = hasOrderInfoLink ? [addressStore, infoStore] : [addressStore];
  const loading = stores.some(({ data, error }) => !data && !error);
  const isLoaded = stores.every(({ data }) => data);
  const orderFor = isLoaded ? findOrderInfoForMember(member, infoStore.data) : undefined;

  return {
    ...cardsAvailableToOrder(orderFor, type, t),
    loading,
    error: !loading && !orderFor,
    orderFor,
    address: orderFor && constructDisplayableAddress(addressStore.data?.orderAddress),
    loadAddress: addressStore.callApi,
    loadInfo: infoStore.callApi,
    addressData: addressStore.data,
    infoData: infoStore.data,
  };
}

export type OrderIdCardDisplayData = ReturnType<typeof useOrderIdCardDisplayData>;

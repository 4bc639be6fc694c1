import { createGlobalApiStore, useLocalApiStore } from '@core/api/requestStore';

import { normalizeIdCards, normalizeOrderAddress, normalizeOrderInfo } from './normalize';

/** The cards of the member who was loaded last. */
export const useIdCardsStore = createGlobalApiStore(({ data }) => normalizeIdCards(data));

export const useWalletStore = () => useLocalApiStore<ArrayBuffer>();

export const useOrderIdCardInfoStore = () => useLocalApiStore(({ data }) => normalizeOrderInfo(data));

export const useOrderIdCardAddressStore = () => useLocalApiStore(({ data }) => normalizeOrderAddress(data));

/** The response to an order may have no body. */
const transformDataResponseOnSuccess = () => true;

export const useOrderIdCard = () => useLocalApiStore(transformDataResponseOnSuccess);

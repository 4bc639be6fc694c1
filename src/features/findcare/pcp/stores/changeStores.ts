import type { AxiosResponse } from 'axios';

import { isRecord, textOf, withTexts } from '@core/api/normalize';
import { createGlobalApiStore, type ApiOutcome } from '@core/api/requestStore';

import type { MemberContactPreferencesResponse, ProviderChangeResponse } from '../apiTypes';

export const useUpdatePrimaryCareProvidersStore = createGlobalApiStore<ProviderChangeResponse>();

export const useMemberContactPreferencesStore = createGlobalApiStore(
  ({ data }: AxiosResponse<MemberContactPreferencesResponse | null>): MemberContactPreferencesResponse => {
    const address = data?.mailingAddress;
    return isRecord(address) ? { mailingAddress: withTexts(address, 'streetAddress') } : {};
  },
);

export const selectUpdatePCPSuccessStatus = ({ data }: ApiOutcome<ProviderChangeResponse>) =>
  textOf(data?.status) === 'OK';

export const selectMemberAddress = ({ data }: ApiOutcome<MemberContactPreferencesResponse>) =>
  data?.mailingAddress;

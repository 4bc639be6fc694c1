import { createGlobalApiStore } from '@core/api/requestStore';
import { createMemberStore } from '@core/session/memberStore';

const initialState = {
  phoneNumber: '',
  textPhoneNumber: '',
  email: '',
  street: '',
  cityStateZip: '',
  /** Set by a failed save, which may have changed the preferences all the same. The overview then reloads them. */
  refreshData: false,
};

type ContactInformation = typeof initialState;

interface ContactInformationState extends ContactInformation {
  setRefreshData: (refreshData: boolean) => void;
}

/** The values on file. Unlike the preferences store, it keeps them during a reload, for an open edit screen. */
export const useContactInformationStore = createMemberStore<ContactInformationState>((set) => ({
  ...initialState,
  setRefreshData: (refreshData) => set({ refreshData }),
}));

export const selectContactInformationPhoneNumber = (state: ContactInformation) => state.phoneNumber;
export const selectContactInformationMobileNumber = (state: ContactInformation) => state.textPhoneNumber;
export const selectContactInformationEmail = (state: ContactInformation) => state.email;
export const selectContactInformationStreet = (state: ContactInformation) => state.street;
export const selectContactInformationCityStateZip = (state: ContactInformation) => state.cityStateZip;
export const selectContactInformationRefreshData = (state: ContactInformation) => state.refreshData;

export const useContactInformationPostStore = createGlobalApiStore();
export const useResendEmailStore = createGlobalApiStore();

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { phoneOf, recordsOf, textOrEmpty } from '@core/api/normalize';
import { createGlobalApiStore, type ApiOutcome } from '@core/api/requestStore';
import { createSelector } from '@core/store/createSelector';

export const CONTACT_TYPE = {
  medical: 'medical',
  pharmacy: 'pharmacy',
  dental: 'dental',
  other: 'other',
} as const;

export const CONTACT_LABEL = {
  benefitsValueAdvisor: 'benefit_value_advisor',
  customerService: 'customer_service',
  dentalServices: 'dental_service',
  healthAdvocate: 'health_advocate',
  nurseLine: 'nurse_line',
  pharmacyNumber: 'pharmacy_number',
  technicalHelp: 'technical_support',
} as const;

export interface PlanContact {
  label: string;
  type: string;
  phone: { number: string; tty: string | null };
  addresses: unknown;
  operationHours: unknown[];
}

export interface ContactsResponse {
  contacts?: PlanContact[];
}

const technicalSupport: PlanContact = {
  label: CONTACT_LABEL.technicalHelp,
  type: CONTACT_TYPE.other,
  phone: { number: '1-888-555-0110', tty: null },
  addresses: null,
  operationHours: [],
};

const normalizeContact = (contact: PlanContact): PlanContact => ({
  ...contact,
  label: textOrEmpty(contact.label),
  type: textOrEmpty(contact.type),
  phone: { ...contact.phone, number: phoneOf(contact.phone?.number) ?? '' },
});

/** Load it with `callApi({ url })`, where `url` is the member's "contacts" link. */
export const useContactsStore = createGlobalApiStore<ContactsResponse>(({ data }) => ({
  contacts: recordsOf<PlanContact>(data?.contacts).map(normalizeContact),
}));

const selectContacts = ({ data }: ApiOutcome<ContactsResponse>) => data?.contacts;

/** The contacts that can be called. Technical support is always among them. */
export const selectAllContacts = createSelector(selectContacts, (contacts = []) => {
  const callable = contacts.filter(({ phone }) => phone.number);
  return callable.some(({ label }) => label === technicalSupport.label)
    ? callable
    : [...callable, technicalSupport];
});

export const getContactFromType = (contacts: readonly PlanContact[], type: string): PlanContact[] =>
  contacts.filter((contact) => contact.type === type);

export const selectMedicalContactsPhoneNumber = (state: ApiOutcome<ContactsResponse>): string =>
  getContactFromType(selectContacts(state) ?? [], CONTACT_TYPE.medical)[0]?.phone.number ?? '';

export function getAnalyticsLabel(label: string) {
  switch (label) {
    case CONTACT_LABEL.technicalHelp:
      return ANALYTICS_CALL_VARIANTS.TECHNICAL_SUPPORT;
    case CONTACT_LABEL.dentalServices:
    case CONTACT_LABEL.nurseLine:
    case CONTACT_LABEL.pharmacyNumber:
      return ANALYTICS_CALL_VARIANTS.PROVIDER;
    default:
      return ANALYTICS_CALL_VARIANTS.CUSTOMER_SERVICE;
  }
}

import type { ContactsResponse, PlanContact } from '../../src/features/messages/contact/contacts';

import type { PlanArea } from './area.ts';

const contact = (label: string, type: string, number: string): PlanContact => ({
  label,
  type,
  phone: { number, tty: '711' },
  addresses: null,
  operationHours: [],
});

/** The phone numbers of a plan, by the benefits it has. */
export const contacts: PlanArea = (routes) => {
  routes.get('/contacts', (c) => {
    const { record, features } = c.var.plan;
    const has = (benefit: string) => Boolean(record.benefitsType?.includes(benefit));
    const list = [
      contact('customer_service', 'medical', '1-800-555-0142'),
      has('Medical') && contact('nurse_line', 'medical', '1-800-555-0186'),
      has('Medical') && contact('health_advocate', 'other', '1-800-555-0177'),
      features.includes('find-care-rx') && contact('pharmacy_number', 'pharmacy', '1-800-555-0163'),
      has('Dental') && contact('dental_service', 'dental', '1-800-555-0155'),
    ];
    return c.json<ContactsResponse>({ contacts: list.filter((entry) => entry !== false) });
  });
};

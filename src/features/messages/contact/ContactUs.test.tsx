import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { makePhoneCall } from '@core/utils/deviceLinks';
import { startSandboxSession } from '@testing/sandboxSession';

import { ContactUs } from './ContactUs';
import { selectMedicalContactsPhoneNumber, useContactsStore } from './contacts';

jest.mock('@core/utils/deviceLinks', () => ({ makePhoneCall: jest.fn() }));

it('calls each number under its analytics variant', async () => {
  await (await startSandboxSession('elena')).open(ContactUs);
  await screen.findByText('Customer Service');
  screen.getByTestId('live-chat-link');
  for (const name of [/Customer Service/, /Nurseline/, /Technical Help/]) {
    await fireEvent.press(screen.getByRole('link', { name }));
  }
  expect(jest.mocked(makePhoneCall).mock.calls).toEqual([
    ['1-800-555-0142', 'customer support'],
    ['1-800-555-0186', 'provider'],
    ['1-888-555-0110', 'technical support'],
  ]);
  expect(selectMedicalContactsPhoneNumber(useContactsStore.getState())).toBe('1-800-555-0142');
});

it.each(['error', 'empty', 'nulls'] as const)(
  'still lists technical help after the response "%s"',
  async (response) => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/contacts', response });
    await open(ContactUs);
    await waitFor(() => expect(screen.getByTestId('contact')).toHaveTextContent(/Technical Help/));
  },
);

it("prefers the plan's own technical help, and offers no chat without its link", async () => {
  const { editResponse, linkTo, open } = await startSandboxSession('elena');
  linkTo({ contacts: '/api/plans/8210450011/contacts' });
  editResponse('/contacts', () => ({
    contacts: [null, { label: 'technical_support', phone: { number: '555-0100' } }],
  }));
  await open(ContactUs);
  await screen.findByText('555-0100');
  expect(screen.getAllByTestId('contact')).toHaveLength(1);
  expect(screen.queryByTestId('live-chat-link')).toBeNull();
});

it('shows what follows the numbers only when they have arrived', async () => {
  const { control, open } = await startSandboxSession('elena');
  control.behave({ path: '*/contacts', delay: 300 });
  await open(ContactUs);
  await screen.findByRole('progressbar');
  expect(screen.queryByText(/^Don't see/)).toBeNull();
  await screen.findByText(/^Don't see/);
  screen.getByText('Customer Service');
});

import { fireEvent, screen } from '@testing-library/react-native';

import { startSandboxSession } from '@testing/sandboxSession';
import type { ActiveFilters } from '@ui/filters/model';

import { ClaimNavigator } from './ClaimNavigator';
import { setActiveFilters } from './slice';
import type { Claim } from './types';

jest.mock('@platform/share', () => ({ shareFile: jest.fn() }));

const claim = (
  claimId: string,
  first: string,
  provider: string,
  category: string,
  status: string,
): Claim => ({
  claimId,
  billingProvider: { name: provider },
  insuranceClaimCategory: category,
  patientFirstName: first,
  patientLastName: 'SOTO',
  patientBirthDate: '2014-05-06',
  billingBeginDate: `2026-05-0${claimId}T00:00:00`,
  claimStatusDescription: status,
});
const claims = [
  claim('1', 'ANA', 'HARBOR DENTAL', 'DENTAL', 'Paid'),
  claim('2', 'LEO', 'HARBOR DENTAL', 'DENTAL', 'Rejected'),
  claim('3', 'LEO', 'LAKESIDE CLINIC', 'MEDICAL', 'Paid'),
];

afterEach(() => jest.useRealTimers());

const press = (role: 'button' | 'checkbox' | 'radio', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));

/** Opens the filters from a list of these claims. Returns a getter for the applied filters. */
const openFilters = async (list: Claim[], activeFilters: ActiveFilters = {}) => {
  const { editResponse, open, store } = await startSandboxSession('elena');
  editResponse('/claims', () => ({ claims: list }));
  store.dispatch(setActiveFilters({ activeFilters }));
  await open(ClaimNavigator, { screen: 'ClaimsSummary' });
  await screen.findByRole('button', { name: 'Claims Filters', disabled: false });
  await press('button', 'Claims Filters');
  return () => {
    const { claims: state } = store.getState();
    return Object.fromEntries(Object.entries(state.activeFilters).filter(([, values]) => values?.length));
  };
};

it('narrows the list only once everything is applied, and forgets what was cancelled', async () => {
  const applied = await openFilters(claims);
  screen.getByRole('button', { name: 'Apply', disabled: true });
  await press('checkbox', 'Dental');
  await press('checkbox', 'Paid');

  await press('button', 'Select Member');
  screen.getByRole('button', { name: 'Apply', disabled: true });
  await press('checkbox', /^Ana Soto/);
  screen.getByRole('checkbox', { name: 'All Members', checked: 'mixed' });
  await press('checkbox', 'All Members');
  await press('button', 'Cancel');
  screen.getByRole('checkbox', { name: 'Paid', checked: true });
  expect(screen.queryByText('All Members')).toBeNull();

  await press('button', 'Select Provider');
  await press('checkbox', 'Harbor Dental');
  await press('button', 'Apply');
  screen.getByText('Harbor Dental');
  expect(applied()).toEqual({});

  await press('button', 'Apply');
  screen.getByText('Displaying 1 of 3 claims');
  expect(applied()).toEqual({
    insuranceClaimCategory: ['dental'],
    provider: ['HARBOR DENTAL'],
    claimStatusDescription: ['paid'],
  });
});

it.each([
  ['Apply', {}],
  ['Cancel', { member: ['ANA-SOTO-2014-05-06'] }],
])('after a reset %s leaves the filters %j', async (button, expected) => {
  const applied = await openFilters(claims, { member: ['ANA-SOTO-2014-05-06'] });
  screen.getByText('Ana Soto');
  await press('button', 'Reset');
  expect(screen.queryByText('Ana Soto')).toBeNull();
  await press('button', button);
  expect(applied()).toEqual(expected);
});

it('removes single values on the overview', async () => {
  const applied = await openFilters(claims, {
    dateRange: ['2026-05-01', '2026-05-02'],
    provider: ['HARBOR DENTAL', 'LAKESIDE CLINIC'],
  });
  await press('button', 'Remove From May 1, 2026 To May 2, 2026');
  await press('button', 'Remove All Providers');
  await press('button', 'Apply');
  expect(applied()).toEqual({});
});

it('offers the types of claims in Spanish, and none without a name', async () => {
  const applied = await openFilters([
    claim('1', 'ANA', 'HARBOR DENTAL', 'SERVICIOS ODONTOLÓGICOS', 'Pagado'),
    claim('2', 'ANA', 'HARBOR DENTAL', 'SERVICIOS MÉDICOS', 'Pagado'),
    claim('3', 'ANA', 'HARBOR DENTAL', 'OTRO', 'Pagado'),
  ]);
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
  await press('checkbox', 'Medical');
  await press('button', 'Apply');
  screen.getByText('Displaying 1 of 3 claims');
  expect(applied()).toEqual({ insuranceClaimCategory: ['servicios médicos'] });
});

it('counts no claims while there is an error', async () => {
  const { control, open, store } = await startSandboxSession('elena');
  store.dispatch(setActiveFilters({ activeFilters: { claimStatusDescription: ['paid'] } }));
  control.behave({ path: '*/claims', response: 'error', times: 1 });
  await open(ClaimNavigator, { screen: 'ClaimsSummary' });
  expect(screen.queryByText(/^Displaying/)).toBeNull();
  await screen.findByText('Try Again');
  expect(screen.queryByText(/^Displaying/)).toBeNull();
  await press('button', 'Try Again');
  await screen.findByText(/^Displaying \d+ of 40 claims$/);
});

it('offers no provider without a name', async () => {
  await openFilters([...claims, { ...claims[0], claimId: '4', billingProvider: undefined }]);
  await press('button', 'Select Provider');
  await press('checkbox', 'All Providers');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);
});

it('keeps a custom range between the first claim and today', async () => {
  jest.useFakeTimers({ now: new Date('2026-05-20T15:00'), doNotFake: ['setTimeout', 'queueMicrotask'] });
  const applied = await openFilters(claims);
  await press('button', 'Select Date Range');
  await press('radio', 'Current year');
  await press('radio', 'Custom date range');
  screen.getByRole('radio', { name: 'Last 7 days', checked: false });
  screen.getByRole('button', { name: /May 21st, 2026/, disabled: true });

  await press('button', 'April 2026');
  await press('button', 'To May 20, 2026');
  await press('button', /May 2nd, 2026/);
  await press('button', 'Apply');
  screen.getByText('From May 1, 2026 To May 2, 2026');
  await press('button', 'Apply');
  screen.getByText('Displaying 2 of 3 claims');
  expect(applied()).toEqual({ dateRange: ['2026-05-01', '2026-05-02'] });
});

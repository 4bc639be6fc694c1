import { fireEvent, render, screen, within } from '@testing-library/react-native';

import * as claimStatus from '../claimStatus';
import { StatusTrackerState } from '../types';

import { ClaimCard, type ClaimCardProps } from './ClaimCard';
import { MemoizedClaimCard } from './MemoizedClaimCard';

jest.mock('../claimStatus', () => {
  const actual = jest.requireActual('../claimStatus');
  return { ...actual, getClaimBadgeVariant: jest.fn(actual.getClaimBadgeVariant) };
});

const claim: ClaimCardProps = {
  claimId: '7',
  heading: 'HARBOR DENTAL',
  insuranceClaimCategory: 'DENTAL',
  member: 'ANA SOTO',
  serviceDate: '2026-05-06',
  status: 'Rechazada',
  total: 120,
  youMayOwe: 20,
  claimTrackerState: StatusTrackerState.Decision,
};

it('shows the claim status in the app language', async () => {
  await render(<ClaimCard {...claim} />);
  screen.getByTestId('past-claims-dental-icon');
  expect(screen.getByTestId('claim-card-status-7')).toHaveTextContent('Rejected');
  expect(within(screen.getByTestId('claim-status-tracker-7')).getByLabelText('Decision')).toBeOnTheScreen();
  const details = [
    'Member: ANA SOTO',
    'Service date: May 6, 2026',
    'Claim total: $120.00',
    'You may owe: $20.00',
  ];
  for (const text of details) screen.getByText(text);
});

it('omits missing fields', async () => {
  await render(
    <ClaimCard claimId="7" insuranceClaimCategory="VISION" claimTrackerState={StatusTrackerState.Decision} />,
  );
  for (const part of ['past-claims-', 'claim-card-status-7', 'claim-status-tracker-7']) {
    expect(screen.queryByTestId(new RegExp(part))).toBeNull();
  }
  expect(screen.queryByText(/Member|Service date/)).toBeNull();
});

it.each([
  [0, '$0.00'],
  ['1234.5', '$1,234.50'],
  ['-3', 'Currently Unavailable'],
  ['$3', 'Currently Unavailable'],
  [undefined, 'Currently Unavailable'],
])('shows an amount of %j as %s', async (amount, text) => {
  await render(<ClaimCard {...claim} total={amount} youMayOwe={amount} />);
  screen.getByText(`Claim total: ${text}`);
  screen.getByText(`You may owe: ${text}`);
});

it('re-renders the memoized card only when its displayed props change', async () => {
  const renders = jest.mocked(claimStatus.getClaimBadgeVariant).mock.calls;
  const presses: string[] = [];
  const card = (name: string, changes?: ClaimCardProps) => (
    <MemoizedClaimCard {...claim} {...changes} onPress={() => presses.push(name)} />
  );
  const { rerender } = await render(card('first'));
  const before = renders.length;
  await rerender(card('second'));
  expect(renders).toHaveLength(before);
  await fireEvent.press(screen.getByRole('button'));
  expect(presses).toEqual(['second']);

  await rerender(card('third', { status: 'Paid' }));
  expect(screen.getByTestId('claim-card-status-7')).toHaveTextContent('Paid');
});

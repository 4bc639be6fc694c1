import { screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';

import { ClaimNavigator } from './ClaimNavigator';

jest.mock('@platform/share', () => ({ shareFile: jest.fn() }));

const member = 'elena';
const params = { claimId: '40124' };

describeFaults('the claims list', {
  member,
  path: '*/claims',
  open: ({ open }) => open(ClaimNavigator, { screen: 'ClaimsSummary' }),
  loaded: () => screen.findAllByText('MARKET SQUARE PHARMACY'),
});

describeFaults('the spending accounts on the claims tab', {
  member,
  path: '*/spendingaccounts',
  open: ({ open }) => open(ClaimNavigator),
  loaded: () => screen.findByText('Health Savings Account'),
});

describeFaults('a claim', {
  member,
  path: '*/claims/40124',
  open: ({ open }) => open(ClaimNavigator, { screen: 'ClaimDetail', params }),
  loaded: () => screen.findByText('Total billed by provider:'),
});

describeFaults('the explanation of benefits', {
  member,
  path: '*/documents/eob',
  isDownload: true,
  open: ({ open }) => open(ClaimNavigator, { screen: 'ClaimEob', params }),
  loaded: () => screen.findByText(/successfully downloaded/),
});

describeFaults('the claim behind an explanation of benefits', {
  member,
  path: '*/claims/40124',
  open: ({ open }) => open(ClaimNavigator, { screen: 'ClaimEob', params }),
  loaded: () => screen.findByText(/successfully downloaded/),
});

import { screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';

import { CoverageNavigator } from './coverage/CoverageNavigator';
import { Home } from './public';
import { SpendingNavigator } from './spending/SpendingNavigator';

// The progress bars skip their animation, which would otherwise outlast a test.
jest.mock('@ui/theme/useReducedMotion', () => ({ useReducedMotion: () => true }));

const member = 'elena';

describeFaults('the coverage list', {
  member,
  path: '*/coverages',
  open: ({ open }) => open(CoverageNavigator),
  loaded: () => screen.findAllByTestId('CoverageCard'),
});

describeFaults('the spending summary', {
  member,
  path: '*/tiered-spending',
  open: ({ open }) => open(SpendingNavigator),
  loaded: () => screen.findByText('$1,775.25 / $3,000'),
});

describeFaults('a spending account', {
  member,
  path: '*/spendingaccounts',
  open: ({ open }) =>
    open(SpendingNavigator, { screen: 'SpendingAccountLanding', params: { accountCode: 'HSA' } }),
  loaded: () => screen.findAllByTestId('hsa-transaction'),
});

describeFaults('the nudges on the dashboard', {
  member,
  path: '*/engagementOpportunities',
  open: ({ open }) => open(Home),
  loaded: () => screen.findByTestId('eo-nudge-card-0'),
  retry: null,
});

describeFaults('the paperless inquiry of the dashboard', {
  member: 'rosa',
  path: '*/preferred-contact-info',
  open: ({ open }) => open(Home),
  loaded: () => screen.findByText(/^Hello/),
  retry: null,
});

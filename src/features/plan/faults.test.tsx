import { act, screen, within } from '@testing-library/react-native';

import { updateSelectedPlan } from '@core/store/userSlice';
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

describeFaults('the claims on the dashboard', {
  member,
  path: '*/claims',
  open: ({ open }) => open(Home),
  loaded: () => within(screen.getByTestId('home-claims-section')).findAllByText(/\$/),
});

describeFaults('the spending on the dashboard', {
  member,
  path: '*/tiered-spending',
  open: ({ open }) => open(Home),
  loaded: () => within(screen.getByTestId('home-spending-section')).findAllByText(/\$/),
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

describeFaults("another plan's home document", {
  member,
  path: '/api/plans/*/home',
  async open({ editResponse, open, store }) {
    // Without its state the document is refused, and the other fields would never reach the dashboard.
    editResponse('/home', (home: object) => ({ ...home, planState: 'QV' }));
    await open(Home);
    await act(async () => void store.dispatch(updateSelectedPlan(store.getState().user.allPlans[1])));
  },
  loaded: () => screen.findByText(/^Hello/),
  // The member stays in the previous plan; see session.test.tsx.
  retry: null,
});

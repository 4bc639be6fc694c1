import { act, screen } from '@testing-library/react-native';

import { setFlags } from '@platform/flagClient/fake';
import { describeFaults } from '@testing/faults';
import type { SandboxSession } from '@testing/sandboxSession';

import { PharmacyNavigator } from '../PharmacyNavigator';

beforeEach(() => setFlags({ 'show-pharmacy-content-restricted-prime': true }));

const landing = {
  member: 'elena',
  open: ({ open }: SandboxSession) => open(PharmacyNavigator),
  loaded: () => screen.findByText('See All'),
};

describeFaults('the pharmacy home on the landing', { ...landing, path: '*/find-care-rx' });
describeFaults('the cabinet on the landing', { ...landing, path: '*/medicationCabinetMedications' });
describeFaults('the favorite pharmacy on the landing', {
  ...landing,
  path: '*/favoritePharmacyDetails',
  loaded: () => screen.findByTestId('favorite-pharmacy-location-card'),
  accepts: ['empty'],
});

describeFaults('the drug coverage on the landing', {
  ...landing,
  path: '*/coverages',
  loaded: () => screen.findByTestId('pharmacy-rx-coverage'),
  retry: () => {
    const { refreshControl } = screen.getByTestId('base-screen-scrollview').props;
    return act(async () => refreshControl.props.onRefresh());
  },
});

// The landing leaves out what these would have added.
for (const endpoint of [
  'medicationCabinetSavings',
  'medicationCabinetId',
  'medicationCabinetOpportunities',
]) {
  describeFaults(`${endpoint} on the landing`, { ...landing, path: `*/${endpoint}`, retry: null });
}

for (const endpoint of ['find-care-rx', 'primeSSO']) {
  describeFaults(`${endpoint} on the benefit manager's page`, {
    member: 'samuel',
    path: `*/${endpoint}`,
    open: ({ open }) => open(PharmacyNavigator, { screen: 'PharmacyPrimeSso' }),
    loaded: () => screen.findByText('Visit Prime Therapeutics'),
  });
}

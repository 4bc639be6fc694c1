import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { userMIDSelector } from '@core/store/userSelectors';
import { homeTown } from '@sandbox/places';
import { describeFaults } from '@testing/faults';
import type { SandboxSession } from '@testing/sandboxSession';

import { FindCareNavigator } from './FindCareNavigator';
import { PCPNavigator } from './pcp/PCPNavigator';
import { useSearchPrimaryCareProvidersStore } from './pcp/stores/searchStore';
import { useCallSearchProviders } from './pcp/useCallSearchProviders';

jest.mock('@ui/components/LoadingAnimation', () => ({ LoadingAnimation: () => null }));

/** Skips the form, which has its own tests. */
async function openResults({ open, store }: SandboxSession) {
  const mid = userMIDSelector(store.getState());
  const criteria = { mid, zipCode: homeTown.zip, radius: '10', date: '2999-01-01 00:00', isPCPSearch: true };
  const { result } = await renderHook(() => useCallSearchProviders(criteria));
  const navigation = await open(PCPNavigator);
  await screen.findByTestId('provider-details-card');
  await act(async () => {
    result.current.runProvidersSearch();
    navigation.navigate('ProviderSearchResults');
  });
  return navigation;
}

describeFaults('the Find Care tab', {
  member: 'elena',
  path: '*/find-care',
  open: ({ open }) => open(FindCareNavigator),
  loaded: () => screen.findByTestId('find-care-locarra'),
});

describe.each([
  ['samuel', '*/viewPCP'],
  ['jordan', '*/medical-group'],
  ['samuel', '*/pcp/providers'],
])('%s: %s', (member, path) =>
  describeFaults('the provider view', {
    member,
    path,
    open: ({ open }) => open(PCPNavigator),
    loaded: () => screen.findAllByTestId('provider-details-card'),
  }),
);

describeFaults("the customer advocate's number", {
  member: 'walter',
  path: '*/contacts',
  open: ({ open }) => open(PCPNavigator),
  loaded: () => screen.findByText('Need assistance?'),
  retry: null,
});

describeFaults('the provider search', {
  member: 'rosa',
  path: '*/pcp/search',
  async open(session) {
    await openResults(session);
    await session.settled();
    const [first] = screen.queryAllByTestId('provider-location-card');
    if (first) await fireEvent.press(first);
  },
  loaded: () => screen.findByText(/^20 results/),
});

describeFaults('the mailing address', {
  member: 'rosa',
  path: '*/pcp/mailing-address',
  async open(session) {
    const navigation = await openResults(session);
    await screen.findByText(/^20 results/);
    const { locations, searchRequest } = useSearchPrimaryCareProvidersStore.getState();
    const params = { location: locations[0], mid: searchRequest.data.mid };
    await act(async () => navigation.navigate('ProviderChangeReview', params));
  },
  loaded: () => screen.findByText('Your member ID card will mail to:'),
  retry: null,
});

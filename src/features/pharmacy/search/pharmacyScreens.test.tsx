import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';

import { canOpen } from '@platform/links';
import { readPosition } from '@platform/position';
import { homePharmacies } from '@sandbox/pharmacy/search/pharmacies';
import { press } from '@testing/press';
import { startSandboxSession, type SandboxSession } from '@testing/sandboxSession';
import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { runPharmacySearchWithLocationId, runPharmacySearchWithMapLocation } from '../core/slice';
import type { PharmacyLocationsResponse } from '../core/types/pharmacies';

import { PharmacyLocationCard } from './pharmacies/PharmacyLocationCard';
import { lastAlert, openPharmacyScreen, submitPlace } from './searchFixture';

jest.mock('@platform/alerts');
jest.mock('@platform/position');
jest.mock('@platform/permissions', () => ({ checkLocationAccess: async () => 'granted' }));
jest.mock('@platform/links', () => ({ ...jest.requireActual('@platform/links'), canOpen: jest.fn() }));

const [marketSquare, cornerstone] = homePharmacies;
const cards = () => screen.getAllByTestId('pharmacy-location-card');
const openLocator = (member: string, params?: object) =>
  openPharmacyScreen(member, 'DrugPharmacySearch', { searchMode: 'pharmacy', ...params });

it.each([
  [{ hasHours: true, isOpen24Hours: true, isOpenNow: true }, 'Elm StOpen 24 hrs'],
  [{ hasHours: true, isOpenNow: true, openStatusDescription: '8 - 9' }, 'Elm StOpen • 8 -\u2060 9'],
  [{ hasHours: true, isOpenNow: true, distanceInMiles: 0 }, 'Elm StOpen'],
  [{ hasHours: true, distanceInMiles: 1234.54 }, '1,234.5 mi • Elm StClosed'],
  [{ isOpenNow: true }, 'Elm StPharmacy hours are not available'],
])('shows a card of %j', async (props, text) => {
  await render(<PharmacyLocationCard street="Elm St" {...props} />);
  expect(screen.getByTestId('pharmacy-location-card')).toHaveTextContent(text);
});

it('lets large opening hours continue on the next line after the hyphen', async () => {
  const hours = { hasHours: true, isOpenNow: true, openStatusDescription: '8:00 AM - 9:00 PM' };
  await render(<PharmacyLocationCard {...hours} />, { wrapper: ThemeProvider });
  screen.getByText(/8:00\u00a0AM\u00a0- 9:00\u00a0PM/, { normalizer: (text) => text });
});

describe('the locator', () => {
  it('checks the place, pages to the end, and starts over even without a screen to go back to', async () => {
    await openLocator('priya', { showBackButton: false });
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await submitPlace('Denver CO');
    expect(screen.getByText(/valid city and state/)).toBeOnTheScreen();
    await submitPlace('denver, co');
    await screen.findByText('64 results near Denver, CO');
    for (const count of [40, 60, 64]) {
      await press('Load More');
      await waitFor(() => expect(cards()).toHaveLength(count));
    }
    expect(screen.queryByRole('button', { name: 'Load More' })).toBeNull();

    await fireEvent.press(screen.getAllByTestId('navigate-back-btn')[0]);
    expect(screen.getByText(/Start your search by entering/)).toBeOnTheScreen();
    expect(screen.getByRole('tab', { name: 'Drug' })).toBeOnTheScreen();
  });

  it('lets the member type a place after a search by position found nothing', async () => {
    const { editResponse } = await openLocator('priya');
    jest.mocked(readPosition).mockResolvedValue({ latitude: 41.88, longitude: -93.1 });
    editResponse('/pharmacy-search', () => ({ pharmacies: [] }));
    await press('Use Current Location');
    await screen.findByText('0 Results');
    expect(screen.getByTestId('location-search-input')).toHaveDisplayValue('Current Location');

    editResponse('/pharmacy-search', (body) => body);
    await submitPlace('55120');
    await screen.findByText('64 results near 55120');
  });

  it('counts the listed pharmacies if the response has no total', async () => {
    const { editResponse } = await openLocator('priya');
    editResponse('/pharmacy-search', ({ pharmacies }: PharmacyLocationsResponse) => ({ pharmacies }));
    await submitPlace('55120');
    await screen.findByText('20 results near 55120');
  });

  it.each([{ lat: 0, lng: 0 }, null])(
    'lists a pharmacy at %j, but has no pin for it',
    async (geoLocation) => {
      const { editResponse } = await openLocator('priya');
      editResponse('/pharmacy-search', ({ pharmacies, ...rest }: PharmacyLocationsResponse) => ({
        ...rest,
        pharmacies: pharmacies.map((pharmacy, index) => ({
          ...pharmacy,
          geoLocation: index === 0 ? geoLocation : { lat: 44.8, lng: -93.1 },
        })),
      }));
      await submitPlace('55120');
      await waitFor(() => expect(cards()).toHaveLength(20));
      expect(screen.getAllByTestId(/^location-map-marker-/)).toHaveLength(19);

      await fireEvent.press(cards()[0]);
      await screen.findByTestId('pharmacy-detail-content');
      expect(screen.queryByTestId('pharmacy-detail-content-map-container')).toBeNull();
      expect(screen.getByRole('button', { name: 'Directions' })).toBeEnabled();
    },
  );

  it.each<[string, (session: SandboxSession) => Promise<void>, number]>([
    ['has searched for a place', () => submitPlace('55120'), 1],
    [
      'has typed a place instead',
      () => fireEvent.changeText(screen.getByTestId('location-search-input'), '551'),
      0,
    ],
    [
      'has searched a map area in vain',
      async ({ editResponse, store }) => {
        editResponse('/pharmacy-search', () => ({ pharmacies: [] }));
        const coordinates = { latitude: 30, longitude: -90 };
        await act(async () => void store.dispatch(runPharmacySearchWithMapLocation({ coordinates })));
      },
      1,
    ],
    ['has left the locator', () => press('Drug', 'tab'), 0],
  ])('ignores a position that arrives after the member %s', async (_, leave, searches) => {
    const session = await openLocator('priya');
    const { requested, settled } = session;
    jest.mocked(readPosition).mockClear();
    let deliver = () => {};
    jest.mocked(readPosition).mockReturnValue(
      new Promise((resolve) => {
        deliver = () => resolve({ latitude: 41.88, longitude: -93.1 });
      }),
    );
    const locating = press('Use Current Location');
    await waitFor(() => expect(readPosition).toHaveBeenCalled());
    expect(screen.getByRole('button', { name: 'Use Current Location' })).toBeBusy();
    await leave(session);
    await settled();
    deliver();
    await locating;
    await settled();
    expect(requested.filter((path) => path.endsWith('/pharmacy-search'))).toHaveLength(searches);
  });

  it("shows only the current mode's error, and can start over from it", async () => {
    const { control } = await openLocator('priya', { showBackButton: false });
    control.behave({ path: '*/pharmacy-search', response: 'error' });
    await submitPlace('55120');
    await screen.findByText("We're having trouble loading your Pharmacy Information");
    await press('Start Over');
    await press('Drug', 'tab');
    expect(screen.getByTestId('drug-search-input')).toBeOnTheScreen();
  });

  const position = { latitude: 41.88, longitude: -93.1 };

  it.each<[string, (session: SandboxSession) => unknown, RegExp]>([
    ['by position', () => press('Use Current Location'), /results near Current Location/i],
    [
      'of a map area',
      ({ store }) => store.dispatch(runPharmacySearchWithMapLocation({ coordinates: position })),
      /results near .*map/i,
    ],
    [
      'for one pharmacy',
      ({ store }) => store.dispatch(runPharmacySearchWithLocationId({ pharmacyId: cornerstone.npi })),
      /^1 result/,
    ],
  ])('repeats a failed search %s', async (_, search, results) => {
    const session = await openLocator('priya');
    jest.mocked(readPosition).mockResolvedValue(position);
    session.control.behave({ path: '*/pharmacy-search', response: 'error', times: 1 });
    await act(async () => void (await search(session)));
    await press('Try Again');
    await screen.findByText(results);
  });

  it('repeats a failed page and keeps the earlier ones', async () => {
    const { control } = await openLocator('priya');
    await submitPlace('55120');
    await screen.findByText('64 results near 55120');
    control.behave({ path: '*/pharmacy-search', response: 'drop', times: 1 });
    await press('Load More');
    await press('Try Again');
    await waitFor(() => expect(cards()).toHaveLength(40));
  });

  it("keeps the results and the list's tab on the way back from the order form", async () => {
    const { navigation, requested } = await openLocator('elena', { reset: true });
    await submitPlace('55120');
    await press('Home Delivery', 'tab');
    await press(/mail-order form/, 'link');
    await screen.findByText(/successfully downloaded/);
    expect(requested.at(-1)).toMatch(
      /velorin-qv\.example\/docs\/forms\/rx-drugs\/all-states\/rx-mail-order-form\.pdf$/,
    );

    await act(async () => navigation.goBack());
    expect(await screen.findByRole('tab', { name: 'Home Delivery' })).toBeSelected();
  });
});

describe("a pharmacy's screen", () => {
  const heart = () => screen.findByRole('button', { name: 'Favorite Pharmacy' });

  it('names the present favorite before replacing it, and removes it only on confirmation', async () => {
    const { pharmacy } = await openPharmacyScreen('elena', 'PharmacyDetail', { pharmacyId: cornerstone.npi });
    await fireEvent.press(await heart());
    expect(lastAlert()).toMatchObject({
      title: 'Replace Your Favorite Pharmacy?',
      message: expect.stringContaining(`Market Square Pharmacy\n${marketSquare.street}`),
    });
    await act(async () => lastAlert()?.buttons?.[1].onPress?.());
    expect(await heart()).toBeSelected();

    await fireEvent.press(await heart());
    expect(lastAlert()?.title).toBe('Remove Your Favorite Pharmacy?');
    expect(pharmacy().favoritePharmacyLocation?.pharmacyId).toBe(cornerstone.npi);
    await act(async () => lastAlert()?.buttons?.[1].onPress?.());
    expect(await heart()).not.toBeSelected();
  });

  it('gets its favorite back without the distance of the search that it was removed from', async () => {
    const { control, pharmacy } = await openLocator('elena');
    jest.mocked(readPosition).mockResolvedValue({ latitude: 41.88, longitude: -93.1 });
    control.behave({ path: '*/favoritePharmacy', response: 'error' });
    await press('Use Current Location');
    await screen.findByText(/results near Current Location/);
    await fireEvent.press(cards()[0]);
    await fireEvent.press(await heart());
    expect(lastAlert()?.title).toBe('Remove Your Favorite Pharmacy?');
    await act(async () => lastAlert()?.buttons?.[1].onPress?.());
    await waitFor(() => expect(pharmacy().favoritePharmacyError).toBe(true));
    expect(pharmacy().favoritePharmacyLocation).toMatchObject({ pharmacyId: marketSquare.npi });
    expect(pharmacy().favoritePharmacyLocation?.distanceInMiles).toBeUndefined();
  });

  it("can't replace a favorite that has failed to load", async () => {
    const session = await startSandboxSession('elena');
    session.control.behave({ path: '*/favoritePharmacyDetails', response: 'error' });
    await openPharmacyScreen(session, 'PharmacyDetail', { pharmacyId: cornerstone.npi });
    await screen.findByTestId('pharmacy-detail-content');
    expect(screen.queryByRole('button', { name: 'Favorite Pharmacy' })).toBeNull();
  });

  it('shows the week, and says so when a call cannot start', async () => {
    await openPharmacyScreen('elena', 'PharmacyDetail', { pharmacyId: cornerstone.npi });
    await press('Hours for the week');
    expect(screen.getAllByText(/^[A-Z][a-z]+day$/)).toHaveLength(7);
    jest.mocked(canOpen).mockResolvedValue(false);
    await press('Call');
    expect(
      within(await screen.findByTestId('dialog')).getByText('Unable to complete call'),
    ).toBeOnTheScreen();
  });

  it('is not called closed if its hours may include today', async () => {
    const session = await startSandboxSession('elena');
    session.editResponse('/pharmacy-search', ({ pharmacies: [pharmacy] }: PharmacyLocationsResponse) => {
      const hours = { open: true, openingTime: '8:00 AM', closingTime: '9:00 PM' };
      return { pharmacies: [{ ...pharmacy, hoursOfOperation: [{ ...hours, dayOfWeek: 'Mon-Sun' }] }] };
    });
    await openPharmacyScreen(session, 'PharmacyDetail', { pharmacyId: cornerstone.npi });
    await press('Hours for the week');
    screen.getByText('Mon-Sun');
    expect(screen.queryByText(/closed/i)).toBeNull();
  });

  it('opens the locator on this pharmacy alone', async () => {
    await openPharmacyScreen('elena', 'PharmacyDetail', { pharmacyId: marketSquare.npi });
    await fireEvent.press(await screen.findByTestId('pharmacy-detail-content-map-container'));
    await screen.findByText('1 result near My Pharmacy');
    await press('Back');
    await screen.findByTestId('pharmacy-detail-content');
  });

  it('shows the error if the server returns another pharmacy', async () => {
    const session = await startSandboxSession('elena');
    session.editResponse('/pharmacy-search', (body) =>
      JSON.parse(JSON.stringify(body).replaceAll(cornerstone.npi, marketSquare.npi)),
    );
    await openPharmacyScreen(session, 'PharmacyDetail', { pharmacyId: cornerstone.npi });
    await screen.findByText("We're having trouble loading your Pharmacy Information");
  });

  it.each([[{ pharmacyId: '1000000000' }], [undefined]])('shows the error for %j', async (params) => {
    await openPharmacyScreen('elena', 'PharmacyDetail', params);
    await screen.findByText("We're having trouble loading your Pharmacy Information");
  });
});

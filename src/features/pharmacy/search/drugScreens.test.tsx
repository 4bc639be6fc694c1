import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { setFlags } from '@platform/flagClient/fake';
import { readPosition } from '@platform/position';
import { drugNamed } from '@sandbox/pharmacy/search/drugs';
import { layoutFaults } from '@testing/layoutFaults';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import {
  getFavoritePharmacyDrugDetails,
  runDrugPriceSearchWithMapLocation,
  runDrugPriceSearchWithSearchTerm,
  updateDrugSearchLocation,
} from '../core/slice';
import type { DrugAlternativesResponse, DrugPriceDetailResponse } from '../core/types/drugs';

import { lastAlert, openPharmacyScreen, pickDrug, submitPlace, typeDrug } from './searchFixture';

jest.mock('@platform/alerts');
jest.mock('@platform/position');
jest.mock('@platform/permissions', () => ({ checkLocationAccess: async () => 'granted' }));

const position = { latitude: 41.88, longitude: -93.1 };

async function openDrug(name: string) {
  const session = await openPharmacyScreen('elena', 'DrugPharmacySearch');
  await pickDrug(name);
  await screen.findByTestId('drug-info');
  return session;
}

const quantityField = () => screen.getByTestId('drug-quantity-input');
const favoritePrice = async () =>
  (await within(await screen.findByTestId('favorite-pharmacy-card')).findByTestId('pharmacy-price')).props
    .children;

describe('the drug search', () => {
  it('searches once for quick typing, and tells no match from a failure', async () => {
    const { control, requested } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    for (const text of ['zz', 'zzz', 'zzzz']) await typeDrug(text);
    await screen.findByText('0 Results');
    expect(requested.filter((path) => path.endsWith('/drugSearch'))).toHaveLength(1);

    control.behave({ path: '*/drugSearch', response: 'error', times: 1 });
    await typeDrug('lisinopril ');
    await screen.findByText("We're having trouble loading your Drug Search");
    await press('Try Again');
    expect(await screen.findAllByTestId('drug-search-result')).toHaveLength(3);
    expect(screen.getByTestId('drug-search-input')).toHaveDisplayValue('lisinopril');
  });

  it('says that nothing was found only of the text in the field', async () => {
    const { holdResponses, requested } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    await typeDrug('lisinoprl');
    await screen.findByText('0 Results');
    await typeDrug('lisinoprl ');
    expect(screen.getByText('0 Results')).toBeOnTheScreen();

    const release = holdResponses('drugSearch');
    const requests = () => requested.filter((path) => path.endsWith('/drugSearch'));
    // A letter that is deleted before the search for it starts.
    await typeDrug('lisinoprlx');
    await typeDrug('lisinoprl');
    await waitFor(() => expect(requests()).toHaveLength(2));
    expect(screen.getByText('0 Results')).toBeOnTheScreen();

    expect(screen.queryByRole('progressbar')).toBeNull();

    await typeDrug('lisinopril');
    expect(screen.queryByText('0 Results')).toBeNull();
    await waitFor(() => expect(requests()).toHaveLength(3));
    expect(screen.queryByText('0 Results')).toBeNull();
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    release();
    await screen.findAllByTestId('drug-search-result');
    expect(screen.queryByRole('progressbar')).toBeNull();
  });

  it('asks a member without a favorite for a valid place, and remembers the pick', async () => {
    await openPharmacyScreen('priya', 'DrugPharmacySearch');
    await pickDrug('warfarin');
    const field = () => within(screen.getByTestId('dialog')).getByDisplayValue(/.*/);
    await fireEvent.changeText(field(), '5512');
    await press('Apply');
    expect(screen.getByText('Please enter a valid 5-digit ZIP Code')).toBeOnTheScreen();
    await press('Cancel');

    await fireEvent(screen.getByTestId('drug-search-input'), 'focus');
    expect(layoutFaults()).toEqual([]);
    await press('Warfarin 5 mg Tablet');
    await fireEvent.changeText(field(), 'denver,co');
    await press('Apply');
    await screen.findByText('30 Day: Quantity 30');
  });

  it('falls back to the dialog when the position that it used before is gone', async () => {
    await openPharmacyScreen('priya', 'DrugPharmacySearch');
    jest.mocked(readPosition).mockResolvedValueOnce(position).mockRejectedValue(new Error('Timeout'));
    await pickDrug('warfarin');
    await press('Use Current Location');
    await screen.findByTestId('drug-info');
    await press('Back');

    await pickDrug('meloxicam');
    await press('Use Current Location');
    await waitFor(() => expect(lastAlert()?.title).toBe('Location Disabled'));
    await act(async () => lastAlert()?.buttons?.[0].onPress?.());
    expect(screen.getByText('Your location is needed for price estimates')).toBeOnTheScreen();
  });

  it('shows that the device is being located, once, until the dialog closes', async () => {
    const { navigation, settled } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    let deliver = () => {};
    jest
      .mocked(readPosition)
      .mockClear()
      .mockReturnValue(new Promise((resolve) => (deliver = () => resolve(position))));
    await pickDrug('warfarin');
    const button = () => screen.findByRole('button', { name: /Use Current Location/ });
    await act(async () => void fireEvent.press(await button()));
    expect(await button()).toBeBusy();
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    await act(async () => void fireEvent.press(await button()));
    expect(readPosition).toHaveBeenCalledTimes(1);

    await press('Cancel');
    await pickDrug('meloxicam');
    expect(await button()).not.toBeBusy();
    deliver();
    await settled();
    expect(navigation.getCurrentRoute()?.name).toBe('DrugPharmacySearch');
    expect(await button()).toBeOnTheScreen();
  });

  it('ignores a position that arrives after the member has typed a place instead', async () => {
    const { navigation, settled } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    let deliver = () => {};
    jest.mocked(readPosition).mockReturnValue(new Promise((resolve) => (deliver = () => resolve(position))));
    await pickDrug('warfarin');
    await act(async () => void fireEvent.press(screen.getByText('Use Current Location')));
    const field = within(screen.getByTestId('dialog')).getByDisplayValue('');
    await fireEvent.changeText(field, '551');
    deliver();
    await settled();
    expect(navigation.getCurrentRoute()?.name).toBe('DrugPharmacySearch');
    expect(field).toHaveDisplayValue('551');
  });

  it('ignores a position that arrives after the session has ended', async () => {
    const { pharmacy, settled } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    let deliver = () => {};
    jest.mocked(readPosition).mockReturnValue(new Promise((resolve) => (deliver = () => resolve(position))));
    await pickDrug('warfarin');
    await act(async () => void fireEvent.press(screen.getByText('Use Current Location')));
    await screen.unmount();
    const { drugSearch } = pharmacy().searchScreen;
    deliver();
    await settled();
    expect(pharmacy().searchScreen.drugSearch).toEqual(drugSearch);
  });

  it.each([
    ['opened the pharmacy locator', () => press('Pharmacy', 'tab')],
    ['typed another drug', () => typeDrug('warf')],
  ])('opens no drug for a position that arrives after the member has %s', async (_, moveOn) => {
    const { navigation, settled, store } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    let deliver = () => {};
    jest.mocked(readPosition).mockReturnValue(new Promise((resolve) => (deliver = () => resolve(position))));
    await act(async () => void store.dispatch(updateDrugSearchLocation(position)));
    await typeDrug('meloxicam');
    const [result] = await screen.findAllByTestId('drug-search-result');
    await act(async () => void fireEvent.press(result));
    await moveOn();
    deliver();
    await settled();
    expect(navigation.getCurrentRoute()?.name).toBe('DrugPharmacySearch');
  });

  it("offers the member's prescriptions only behind their flag and before a search", async () => {
    setFlags({ 'show-pharmacy-content-restricted-prime': false });
    await openPharmacyScreen('elena', 'DrugPharmacySearch');
    expect(screen.queryByText('From Medicine Cabinet')).toBeNull();
    await act(async () => setFlags({ 'show-pharmacy-content-restricted-prime': true }));
    await screen.findByText('From Medicine Cabinet');
    await typeDrug('at ');
    expect(screen.getByText('From Medicine Cabinet')).toBeOnTheScreen();
    await typeDrug('ato');
    expect(screen.queryByText('From Medicine Cabinet')).toBeNull();
  });
});

describe('the drug details', () => {
  it('accepts only a new quantity from 1 to 999, and keeps it through a failure', async () => {
    const { control } = await openDrug('atorvastatin 20');
    expect(await favoritePrice()).toBe('$10.00');
    for (const [text, hasError] of [
      ['0', true],
      ['1000', true],
      ['', false],
      ['030', false],
    ] as const) {
      await fireEvent.changeText(quantityField(), text);
      expect(screen.getByRole('button', { name: 'Update' })).toBeDisabled();
      expect(screen.queryAllByText('Please enter a number between 1 and 999')).toHaveLength(Number(hasError));
    }

    control.behave({ path: '*/rxSearch', response: 'error' });
    await fireEvent.changeText(quantityField(), '0x07');
    await press('Update');
    await screen.findByText("We're having trouble loading drug information");
    control.behaveNormally();
    await press('Try Again');
    await screen.findByText('30 Day: Quantity 7');
    expect(await favoritePrice()).toBe('$2.33');
  });

  it('accepts a recommended quantity that is a fraction', async () => {
    await openDrug('albuterol');
    expect(quantityField()).toHaveDisplayValue('8.5');
    expect(screen.queryByText('Please enter a number between 1 and 999')).toBeNull();
    expect(await favoritePrice()).toBe('$10.00');
  });

  it("doesn't show the previous drug's quantity for one without a recommended quantity", async () => {
    const { editResponse } = await openDrug('gabapentin');
    expect(quantityField()).toHaveDisplayValue('90');
    await press('Back');
    editResponse('/rxSearch', ({ pharmacyDrugPrices: [drug], ...response }: DrugPriceDetailResponse) => ({
      ...response,
      pharmacyDrugPrices: [{ ...drug, recommended30DayQty: 0 }],
    }));
    await pickDrug('albuterol');
    await screen.findByText('30 Day: Quantity N/A');
    expect(quantityField()).toHaveDisplayValue('');
    expect(await favoritePrice()).toBe('$10.00');
  });

  it("doesn't show the favorite's price of a drug that was compared in another tab", async () => {
    const { store, pharmacy, settled } = await openDrug('warfarin');
    const ndc = pharmacy().api.favoritePharmacyDrugPriceDetail.params?.ndc ?? '';
    await press('Back');
    await pickDrug('glucavera');
    await screen.findByRole('heading', { name: /Glucavera/ });
    await settled();
    expect(await favoritePrice()).toBe('$70.00');

    const { requestedQuantity: quantity } = pharmacy().searchScreen.drugSearch.details;
    await act(async () => void store.dispatch(getFavoritePharmacyDrugDetails({ ndc, quantity })));
    await settled();
    await waitFor(async () => expect(await favoritePrice()).toBe('$70.00'));
  });

  it('lists all requirements, and explains them', async () => {
    await openDrug('glucavera');
    expect(
      screen.getByText(/about Quantity Limit, Prior Authorization and Step Therapy\.$/),
    ).toBeOnTheScreen();
    await press('See Details', 'link');
    const modal = within(await screen.findByTestId('screen-DrugCoverageRequirements'));
    expect(
      modal
        .getAllByRole('heading')
        .map(({ props }) => props.children)
        .slice(1),
    ).toEqual(['Clinical Review', 'Prior Authorization', 'Step Therapy', 'Quantity Limits']);
  });

  it('shows no price for an uncovered drug', async () => {
    await openDrug('levantra');
    expect(screen.getByText('Not Covered')).toBeOnTheScreen();
    expect(await favoritePrice()).toBe('N/A');
    expect(screen.queryByTestId('info-button')).toBeNull();
  });

  it('offers no quantity, favorite or comparison for a specialty drug', async () => {
    await openDrug('immunara');
    expect(screen.getByText('N/A*')).toBeOnTheScreen();
    screen.getByText(/call a network specialty pharmacy\u00a0\.$/, { normalizer: (text) => text });
    expect(quantityField()).toBeDisabled();
    expect(screen.queryByTestId('favorite-pharmacy-card')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Compare Prices' })).toBeNull();
  });

  it('shows the price of the closest pharmacy, not that of mail order, without a favorite', async () => {
    const { editResponse } = await openPharmacyScreen('priya', 'DrugPharmacySearch');
    editResponse('/rxSearch', ({ pharmacyDrugPrices: [drug], ...body }: DrugPriceDetailResponse) => ({
      ...body,
      pharmacyDrugPrices: [
        { ...drug, pharmacies: [drug.pharmacies.at(-1), ...drug.pharmacies.slice(0, -1)] },
      ],
    }));
    await pickDrug('warfarin');
    await fireEvent.changeText(within(screen.getByTestId('dialog')).getByDisplayValue(''), '55120');
    await press('Apply');
    const quantity = await screen.findByText('30 Day: Quantity 30');
    expect(quantity.parent).toHaveTextContent('30 Day: Quantity 30$10.00');
  });

  it('prices a favorite that arrives while the details load, and compares around it', async () => {
    const session = await startSandboxSession('elena');
    const releaseFavorite = session.holdResponses('favoritePharmacyDetails');
    await openPharmacyScreen(session, 'DrugPharmacySearch');
    const releaseDetails = session.holdResponses('rxSearch');
    await pickDrug('warfarin');
    await fireEvent.changeText(within(screen.getByTestId('dialog')).getByDisplayValue(''), 'Denver, CO');
    await press('Apply');
    releaseFavorite();
    await session.settled();
    releaseDetails();
    expect(await favoritePrice()).toBe('$10.00');

    await press('Compare Prices');
    await screen.findByText('64 results near Alder Falls, QV');
    expect(screen.getAllByTestId('pharmacy-location-card')[0]).toHaveTextContent(/Market Square.*\$10\.00$/);
  });

  it('breaks the price down, with 0 as an amount and null as N/A', async () => {
    const { editResponse } = await openPharmacyScreen('elena', 'DrugPharmacySearch');
    editResponse(
      '/favoritePharmacyDrugPriceDetails',
      ({ pharmacyDrugPrices: [drug] }: DrugPriceDetailResponse) => ({
        pharmacyDrugPrices: [
          { pharmacies: [{ ...drug.pharmacies[0], yourTotalPay: 0, totalCost: null, planPaid: 40 }] },
        ],
      }),
    );
    await pickDrug('warfarin');
    expect(await favoritePrice()).toBe('$0.00');
    await press('About: Estimated Price');
    expect(await screen.findByTestId('swipeable-sheet-frame')).toHaveTextContent(
      /Total PriceN\/APaid by Plan-\$40\.00Your Cost\$0\.00/,
    );
  });
});

describe('the alternatives', () => {
  it("opens one in the details, and the system's back leads to the list and then to the first drug", async () => {
    const { navigation } = await openDrug('corvastat 20');
    await press('Find Alternatives');
    await press(/Atorvastatin.*10 mg/);
    await screen.findByRole('heading', { name: 'Atorvastatin 10 mg Tablet' });

    await act(async () => navigation.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('DrugAlternatives');
    await screen.findByRole('heading', { name: 'Corvastat 20 mg Tablet' });
    await press('Back');
    expect(navigation.getCurrentRoute()?.name).toBe('DrugDetails');
    await press('Back');
    expect(navigation.getCurrentRoute()?.name).toBe('DrugPharmacySearch');
  });

  it('shows a failure as an error, groups by tier, and leaves a card without a code unpressable', async () => {
    const { control, editResponse } = await openPharmacyScreen('elena', 'DrugPharmacySearch');
    control.behave({ path: '*/alternatives/*', response: 'error', times: 1 });
    editResponse(/alternatives/, ({ drugsInNetwork }: DrugAlternativesResponse) => ({
      drugsInNetwork: [
        ...drugsInNetwork,
        { drugs: [{ alternativeType: 'Therapeutic', displayName: 'Codeless' }] },
      ],
    }));
    await pickDrug('atorvastatin 20');
    await press('Find Alternatives');
    await press('Try Again');
    await screen.findByText('There are currently no covered generic equivalents for this drug');

    await press('Therapeutic', 'tab');
    expect(screen.getAllByText(/^Tier /).map(({ props }) => props.children)).toEqual([
      'Tier 1',
      'Tier 2',
      'Tier None',
    ]);
    expect(screen.getByText('Codeless')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: /Codeless/ })).toBeNull();
  });
});

describe('the price comparison', () => {
  const cards = () => screen.getAllByTestId('pharmacy-location-card');
  const firstPrice = () => within(cards()[0]).getByTestId('pharmacy-price').props.children;

  it('switches to 90 days without a request, and starts from the first page for a new quantity', async () => {
    const { navigation, requested, pharmacy } = await openDrug('atorvastatin 20');
    await press('Compare Prices');
    await screen.findByText('64 results near Alder Falls, QV');
    expect([await favoritePrice(), firstPrice()]).toEqual(['$10.00', '$10.00']);
    requested.length = 0;
    await fireEvent.press(screen.getByRole('switch', { name: '90-day supply' }));
    expect([await favoritePrice(), firstPrice()]).toEqual(['$27.00', '$27.00']);
    expect(requested).toEqual([]);
    await press('Home Delivery', 'tab');
    expect(screen.getByTestId('home-delivery')).toHaveTextContent(/You Pay\$22\.50/i);
    await press('Pharmacies', 'tab');

    await press('Load More');
    await waitFor(() => expect(cards()).toHaveLength(40));
    expect(screen.getByText('64 results near Alder Falls, QV')).toBeOnTheScreen();
    await press('Edit', 'link');
    await press('Apply');
    expect(screen.getByText('Please enter a number between 1 and 999')).toBeOnTheScreen();
    await fireEvent.changeText(within(screen.getByTestId('dialog')).getByDisplayValue(''), '060');
    await press('Apply');
    await screen.findByText('Quantity 60 per 30 days');
    await waitFor(() => expect(cards()).toHaveLength(20));

    // The details are still about 30 tablets, and the locator must not inherit the results.
    await act(async () => navigation.goBack());
    await waitFor(async () => expect(await favoritePrice()).toBe('$10.00'));
    expect(pharmacy().searchScreen.pharmacySearch.results).toEqual([]);
  });

  it("shows the favorite's listed price until its own arrives", async () => {
    const { store, pharmacy, holdResponses, settled } = await openPharmacyScreen('elena', 'ComparePrices');
    const release = holdResponses('favoritePharmacyDrugPriceDetails');
    const { ndc: drugCode } = drugNamed('Corvastat');
    const coordinates = pharmacy().favoritePharmacyLocation!.coordinates!;
    await act(async () => void store.dispatch(runDrugPriceSearchWithMapLocation({ coordinates, drugCode })));
    expect(await favoritePrice()).toBe('$70.00');
    release();
    await settled();
    expect(await favoritePrice()).toBe('$70.00');
  });

  it('shows no price for the favorite, not even N/A, until it is known', async () => {
    const { store, holdResponses } = await openPharmacyScreen('elena', 'ComparePrices');
    const release = holdResponses('favoritePharmacyDrugPriceDetails');
    const { ndc: drugCode } = drugNamed('Corvastat');
    const farAway = runDrugPriceSearchWithSearchTerm({ searchTerm: 'Denver, CO', drugCode });
    await act(async () => void store.dispatch(farAway));
    const card = within(await screen.findByTestId('favorite-pharmacy-card'));
    expect(card.queryByTestId('pharmacy-price')).toBeNull();
    release();
    expect((await card.findByTestId('pharmacy-price')).props.children).toBe('$70.00');
  });

  it("doesn't show the favorite's price of a drug that was opened in another tab", async () => {
    const { store, settled } = await openDrug('warfarin');
    await press('Compare Prices');
    expect(await favoritePrice()).toBe('$10.00');
    const { ndc } = drugNamed('Corvastat');
    await act(async () => void store.dispatch(getFavoritePharmacyDrugDetails({ ndc })));
    await settled();
    expect(await favoritePrice()).toBe('$10.00');
  });

  it('keeps the quantity when another place is searched after a failure', async () => {
    const { control, store } = await openPharmacyScreen('elena', 'ComparePrices');
    const { ndc: drugCode } = drugNamed('Warfarin');
    const failed = () => screen.findByText("We're having trouble loading your Drug Search");
    control.behave({ path: '*/rxSearch', response: 'error' });
    const first = runDrugPriceSearchWithSearchTerm({ searchTerm: '55120', drugCode, qty: 90 });
    await act(async () => void store.dispatch(first));
    await failed();
    control.behaveNormally();
    await press('City and State or ZIP Code');
    await submitPlace('Denver, CO');
    await screen.findByText('Quantity 90 per 30 days');

    control.behave({ path: '*/rxSearch', response: 'error' });
    await press('Edit', 'link');
    await fireEvent.changeText(within(screen.getByTestId('dialog')).getByDisplayValue(''), '60');
    await press('Apply');
    await failed();
    control.behaveNormally();
    await submitPlace('55120');
    await screen.findByText('Quantity 60 per 30 days');
  });

  it('ignores a position only if another search has started since the member asked for it', async () => {
    const { holdResponses, settled, store } = await openPharmacyScreen('elena', 'ComparePrices');
    let deliver = () => {};
    const locate = async () => {
      jest
        .mocked(readPosition)
        .mockReturnValue(new Promise((resolve) => (deliver = () => resolve(position))));
      await act(
        async () => void fireEvent.press(screen.getByRole('button', { name: 'Use Current Location' })),
      );
    };
    const release = holdResponses('rxSearch');
    const { ndc: drugCode } = drugNamed('Warfarin');
    const first = runDrugPriceSearchWithSearchTerm({ searchTerm: '55120', drugCode });
    await act(async () => void store.dispatch(first));
    await press('City and State or ZIP Code');
    await locate();
    release();
    await screen.findByText(/results near 55120/);
    deliver();
    await screen.findByText(/results near Current Location/);

    await locate();
    await press('Edit', 'link');
    await fireEvent.changeText(within(screen.getByTestId('dialog')).getByDisplayValue(''), '90');
    await press('Apply');
    await screen.findByText('Quantity 90 per 30 days');
    deliver();
    await settled();
    expect(screen.getByText('Quantity 90 per 30 days')).toBeOnTheScreen();
  });

  it('retries a first search that failed', async () => {
    const { control, pharmacy } = await openPharmacyScreen('elena', 'DrugPharmacySearch');
    await pickDrug('warfarin');
    await screen.findByTestId('drug-info');
    await press('Compare Prices');
    await screen.findByTestId('pharmacy-list-content');
    await fireEvent.press(cards()[1]);
    await press('Favorite Pharmacy');
    await act(async () => lastAlert()?.buttons?.[1].onPress?.());
    await fireEvent.press(
      within(screen.getByTestId('screen-ComparePrices')).getAllByTestId('navigate-back-btn')[0],
    );

    // The loaded prices are those around the old favorite, so the comparison has to ask again.
    control.behave({ path: '*/rxSearch', response: 'error' });
    await press('Compare Prices');
    await screen.findByText("We're having trouble loading your Drug Search");
    control.behaveNormally();
    await press('Try Again');
    await screen.findByTestId('pharmacy-list-content');
    expect(pharmacy().api.drugPriceDetail.days30.params).toMatchObject({
      ...pharmacy().favoritePharmacyLocation?.coordinates,
    });
    expect(pharmacy().favoritePharmacyLocation?.name).toBe('Bellwether Drug');
  });
});

import { resetSliceForPlanSelection } from '@core/store/userSlice';
import { drugNamed } from '@sandbox/pharmacy/search/drugs';
import { homeTown } from '@sandbox/places';
import { currentToast, hideToast, showToast } from '@ui/components/showToast';

import * as actions from '../slice';
import type { DrugPriceDetailResponse, PharmacyPrice } from '../types/drugs';
import type { PharmacyLocationsResponse, UIPharmacyLocation } from '../types/pharmacies';

import { startPharmacySession, type PharmacySession } from './sagaFixture';

const { name, ndc: drugCode } = drugNamed('Atorvastatin');
const zip = '60601';
/** Of the drug at Elena's favorite pharmacy. */
const favoritePrices = { days30Price: '$10.00', days90Price: '$27.00' };
const coordinates = { latitude: homeTown.latitude, longitude: homeTown.longitude };

let session: PharmacySession;
const drugSearch = () => session.state().searchScreen.drugSearch;
const search = () => session.state().searchScreen.pharmacySearch;
const favorite = () => session.state().favoritePharmacyLocation;
const mailOrder = () => session.state().comparePriceSearchScreen.homeDelivery.mailOrder;
const paramsSentTo = (text: string) => session.requestsTo(text).map(({ params }) => params);

/** Changes the list of pharmacies in the price responses. */
const editPrices = (edit: (prices: PharmacyPrice[]) => object[]) =>
  session.editResponse('/rxSearch', ({ pharmacyDrugPrices: [drug], ...body }: DrugPriceDetailResponse) => ({
    ...body,
    pharmacyDrugPrices: [{ ...drug, pharmacies: edit(drug.pharmacies) }],
  }));

const openDrug = (location: string = zip) =>
  session.run(
    actions.updateDrugSearchSelection({ name, drugCode }),
    actions.updateDrugSearchLocation(location),
    actions.getDrugDetails({}),
  );

beforeEach(async () => {
  session = await startPharmacySession();
  await session.loadHome();
});
afterEach(hideToast);

describe('drug search', () => {
  const find = async (searchTerm: string) => {
    session.store.dispatch(actions.resetDrugSearch());
    session.store.dispatch(actions.getDrugSearchResults({ searchTerm }));
    await session.settled(() => drugSearch().results || drugSearch().error);
  };

  it('tells "none found" from a failure, and recovers', async () => {
    await find('no such drug');
    expect(drugSearch()).toMatchObject({ results: [], error: false });
    session.control.behave({ path: '*/drugSearch', response: 'error', times: 1 });
    await find('404');
    expect(drugSearch()).toMatchObject({ results: null, error: true });
    await find('atorva');
    expect(drugSearch().results).toContainEqual({ name, drugCode });
  });

  it('waits for the links while the pharmacy home reloads', async () => {
    session.store.dispatch(actions.getPharmacyRxHome());
    await find('atorva');
    expect(drugSearch().error).toBe(false);
  });

  it('reloads a failed pharmacy home, once for each search', async () => {
    session.control.behave({ path: '*/find-care-rx', response: 'error', times: 2 });
    await session.loadHome();
    await find('atorva');
    expect(drugSearch().error).toBe(true);
    await find('atorva');
    expect(drugSearch()).toMatchObject({
      error: false,
      results: expect.arrayContaining([{ name, drugCode }]),
    });
  });

  it('sends nothing for a short term, and drops the response to a cleared search', async () => {
    const release = session.holdResponses('drugSearch');
    session.store.dispatch(actions.getDrugSearchResults({ searchTerm: 'at' }));
    session.store.dispatch(actions.getDrugSearchResults({ searchTerm: 'ator' }));
    await session.idle();
    session.store.dispatch(actions.resetDrugSearch());
    release();
    await session.idle();
    expect(paramsSentTo('drugSearch')).toEqual([{ drugName: 'ator' }]);
    expect(drugSearch().results).toBeNull();
  });
});

describe('drug details', () => {
  it('ask around the favorite for both supplies, in the same order, and price the favorite', async () => {
    await openDrug();
    const query = { ...favorite()?.coordinates, radius: 5, drugCode: expect.any(String), resultsPerPage: 20 };
    expect(paramsSentTo('rxSearch')).toEqual([query, { ...query, '90DaySupply': true, pageNumber: 1 }]);
    expect(drugSearch().details).toMatchObject({
      requestedQuantity: 30,
      supply30Day: { drugCode },
      supply90Day: { drugCode },
    });
    expect(favorite()?.meta).toEqual(favoritePrices);
  });

  it('asks for a city without a radius when there is no favorite', async () => {
    await session.run(actions.fetchFavoritePharmacyLocationSuccess(null));
    await openDrug("Coeur d'Alene, ID");
    expect(paramsSentTo('rxSearch')[0]).toEqual({
      cityState: "Coeur d'Alene,ID",
      drugCode: expect.stringMatching(/^\d{5}-\d{4}-\d\d$/),
      resultsPerPage: 20,
    });
  });

  it.each(['empty', 'error', 'noFields'] as const)('fail on an %s response', async (response) => {
    session.control.behave({ path: '*/rxSearch', response });
    await openDrug();
    expect(drugSearch().details).toMatchObject({ supply30DayError: true, supply90DayError: true });
  });
});

describe('pharmacy search', () => {
  it('appends pages without skipping one on a double press, and starts over with a new search', async () => {
    await session.run(actions.runPharmacySearch({ searchTerm: zip }));
    await session.run(actions.loadPharmacySearchNextPage(), actions.loadPharmacySearchNextPage());
    expect(paramsSentTo('pharmacy-search').at(-1)).toEqual({
      zipCode: zip,
      pageNumber: 2,
      radius: 5,
      resultsPerPage: 20,
    });
    expect(search().results).toHaveLength(40);
    expect(search().results[0].distanceInMiles).toBeUndefined();

    await session.run(actions.runPharmacySearchWithCurrentLocation({ coordinates }));
    expect(search().results).toHaveLength(20);
    expect(search().results[0].distanceInMiles).toBeGreaterThan(0);
  });

  it.each([
    ['error', zip, 'API error'],
    ['empty', zip, 'No results'],
    [undefined, 'nowhere', 'Invalid search term: nowhere'],
  ] as const)(
    'ends with an error (%s, %s) that the next search clears',
    async (response, searchTerm, error) => {
      session.control.behave({ path: '*/pharmacy-search', response, times: 1 });
      await session.run(actions.runPharmacySearch({ searchTerm }));
      expect(search()).toMatchObject({ error, isSearchComplete: true });
      await session.run(actions.runPharmacySearch({ searchTerm: zip }));
      expect(search().error).toBeUndefined();
    },
  );

  it.each([
    ['finds something', zip, undefined],
    ['fails', zip, 'error'],
    ['is for no place', 'nowhere', undefined],
  ] as const)('announces an empty map area until a search %s', async (_, searchTerm, response) => {
    let isEmpty = true;
    session.editResponse('/pharmacy-search', (body: PharmacyLocationsResponse) =>
      isEmpty ? { pharmacies: [] } : body,
    );
    await session.run(actions.runPharmacySearchWithMapLocation({ coordinates }));
    expect(currentToast()).toMatchObject({
      type: 'info',
      text2: expect.stringContaining('No results in this area'),
    });

    isEmpty = false;
    session.control.behave({ path: '*/pharmacy-search', response, times: 1 });
    await session.run(actions.runPharmacySearch({ searchTerm }));
    expect(currentToast()).toBeUndefined();
  });

  it.each([
    ['the locator', actions.runPharmacySearch({ searchTerm: '00000' })],
    ['a cleared search', actions.clearPharmacySearch()],
  ])('keeps a late comparison out of %s', async (_, next) => {
    const release = session.holdResponses('rxSearch');
    session.store.dispatch(actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode }));
    await session.idle();
    await session.run(next);
    release();
    await session.idle();
    expect(search().results).toEqual([]);
  });

  it('looks a pharmacy up by id without showing or replacing earlier results', async () => {
    await session.run(actions.runPharmacySearch({ searchTerm: zip }));
    const { results } = search();
    const focus = async (pharmacyId: string) => {
      session.store.dispatch(actions.pharmacyDetailScreenFocused({ pharmacyId }));
      await session.settled(() => session.state().pharmacyDetailScreen.isReady);
      return session.state().pharmacyDetailScreen;
    };
    expect((await focus(results[3].pharmacyId)).location?.name).toBe(results[3].name);
    session.control.behave({ path: '*/pharmacy-search', response: 'error' });
    expect((await focus(results[3].pharmacyId)).error).toBeUndefined();
    expect(await focus('123')).toMatchObject({ location: null, error: 'API error loading pharmacy: 123' });
    expect(search()).toMatchObject({ results, error: undefined });
  });

  it('gets the detail ready even when the favorite fails at once', async () => {
    const location = favorite() ?? undefined;
    await session.run(
      actions.fetchFavoritePharmacyLocationSuccess(null),
      actions.getPharmacyRxHomeError(),
      actions.pharmacyDetailScreenFocused({ location }),
    );
    expect(session.state().pharmacyDetailScreen).toMatchObject({ isReady: true, location });
  });
});

describe('the next page', () => {
  it.each([
    ['the locator', actions.runPharmacySearch({ searchTerm: zip }), actions.loadPharmacySearchNextPage()],
    [
      'a price comparison',
      actions.runDrugPriceSearchWithMapLocation({ coordinates, drugCode }),
      actions.loadDrugPriceSearchNextPage(),
    ],
  ])(
    'is offered by %s until the last has come, though some pharmacies have no place',
    async (_, first, next) => {
      let page = 0;
      const hasPlace = (index: number) => index > 0 && page !== 2;
      session.editResponse('/pharmacy-search', ({ pharmacies, ...body }: PharmacyLocationsResponse) => ({
        ...body,
        pharmacies: pharmacies.map((pharmacy, index) => (hasPlace(index) ? pharmacy : {})),
      }));
      editPrices((prices) =>
        prices.map((price, index) => (hasPlace(index) ? price : { ...price, fhirPharmacy: null })),
      );
      const counts = [];
      for (const action of [first, next, next, next]) {
        page += 1;
        await session.run(action);
        counts.push([search().results.length, search().totalResultCount]);
      }
      expect(counts).toEqual([
        [19, 64],
        [19, 64],
        [38, 64],
        [41, 41],
      ]);
    },
  );
});

describe('price comparison', () => {
  it('reuses the drug details, pages on, and starts from page 1 with a new quantity', async () => {
    await session.run(actions.fetchFavoritePharmacyLocationSuccess(null));
    await openDrug();
    const requests = paramsSentTo('rxSearch').length;
    await session.run(
      actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode, qty: 30, reuseDrugSearch: true }),
    );
    expect(paramsSentTo('rxSearch')).toHaveLength(requests);
    expect(search().results).toHaveLength(20);
    const priced = search().results.filter(({ meta }) => meta?.days90Price !== 'N/A');
    expect(priced.length).toBeGreaterThan(15);
    const homeDeliveryPrice = mailOrder().estimatedPrice;
    expect(homeDeliveryPrice).toMatch(/^\$/);

    await session.run(actions.loadDrugPriceSearchNextPage());
    // The 90-day price of the first one came with the previous page, which leaves out pharmacies.
    expect(search().results[20].meta?.days90Price).not.toBe('N/A');
    expect(mailOrder().estimatedPrice).toBe(homeDeliveryPrice);

    editPrices((prices) => prices.filter(({ claimType }) => claimType !== 'mailorder'));
    await session.run(actions.runDrugPriceSearchWithNewQuantity({ quantity: 90 }));
    expect(mailOrder().estimatedPrice).toBe('');
    expect(paramsSentTo('rxSearch').at(-1)).toMatchObject({
      zipCode: zip,
      qty: 90,
      pageNumber: 1,
      '90DaySupply': true,
    });
    expect(search().results).toHaveLength(20);
    expect(session.state().comparePriceSearchScreen).toMatchObject({
      drugCode,
      drugSummary: { quantity30Day: 90 },
    });
  });

  it.each([
    ['another place', { searchTerm: 'Denver, CO' }],
    ['another drug', { drugCode: drugNamed('Lisinopril').ndc }],
    ['another quantity', { qty: 60 }],
  ])("doesn't reuse details of %s", async (_, other) => {
    await session.run(actions.fetchFavoritePharmacyLocationSuccess(null));
    await openDrug();
    const requests = paramsSentTo('rxSearch').length;
    const search30Days = { searchTerm: zip, drugCode, qty: 30, reuseDrugSearch: true, ...other };
    await session.run(actions.runDrugPriceSearchWithSearchTerm(search30Days));
    expect(paramsSentTo('rxSearch')).toHaveLength(requests + 2);
  });

  it('asks for both supplies if the 90-day details have failed, which leaves the 30-day ones on screen', async () => {
    await session.run(actions.fetchFavoritePharmacyLocationSuccess(null));
    let responses = 0;
    session.editResponse('/rxSearch', (body) => (++responses === 2 ? {} : body));
    await openDrug();
    expect(drugSearch().details).toMatchObject({ supply30DayError: false, supply90DayError: true });
    await session.run(
      actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode, qty: 30, reuseDrugSearch: true }),
    );
    expect(paramsSentTo('rxSearch')).toHaveLength(4);
    expect(search().results).toHaveLength(20);
  });

  it.each(['error', 'empty', 'noFields'] as const)(
    'fails if one supply gets an %s response',
    async (response) => {
      session.control.behave({ path: '*/rxSearch', response, times: 1 });
      await session.run(actions.runDrugPriceSearchWithCurrentLocation({ coordinates, drugCode }));
      expect(session.state().comparePriceSearchScreen.hasError).toBe(true);
    },
  );

  it("doesn't go back to the previous drug after a failed search", async () => {
    const other = drugNamed('Lisinopril').ndc;
    await session.run(actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode }));
    await session.run(actions.runDrugPriceSearchWithSearchTerm({ searchTerm: 'nowhere', drugCode: other }));
    await session.run(actions.runDrugPriceSearchWithMapLocation({ coordinates }));
    expect(paramsSentTo('rxSearch').at(-1)).toMatchObject({ drugCode: other });
  });

  it('prices a new quantity at the place that was searched last, also after that search failed', async () => {
    await session.run(actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode }));
    session.control.behave({ path: '*/rxSearch', response: 'error', times: 2 });
    await session.run(actions.runDrugPriceSearchWithSearchTerm({ searchTerm: 'Denver, CO', drugCode }));
    await session.run(actions.runDrugPriceSearchWithNewQuantity({ quantity: 60 }));
    expect(paramsSentTo('rxSearch').at(-1)).toMatchObject({ cityState: 'Denver,CO', drugCode, qty: 60 });
    expect(search()).toMatchObject({ searchPhrase: 'Denver, CO', totalResultCount: 64 });
  });

  it.each([{ searchTerm: 'nowhere', drugCode }, { searchTerm: zip }])(
    'fails without a request for %j',
    async (payload) => {
      await session.run(actions.runDrugPriceSearchWithSearchTerm(payload));
      expect(session.state().comparePriceSearchScreen.hasError).toBe(true);
      expect(paramsSentTo('rxSearch')).toEqual([]);
    },
  );
});

describe('favorite pharmacy', () => {
  const otherPharmacy = async () => {
    await session.run(actions.runPharmacySearch({ searchTerm: zip }));
    return search().results[7];
  };

  it('keeps its price while the same drug is compared', async () => {
    await openDrug();
    session.holdResponses('favoritePharmacyDrugPriceDetails');
    for (const compare of [
      actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode, qty: 30 }),
      actions.loadDrugPriceSearchNextPage(),
    ]) {
      await session.run(compare);
      expect(favorite()?.meta).toEqual(favoritePrices);
    }
  });

  it.each([
    ['the locator', actions.runPharmacySearch({ searchTerm: zip })],
    ['a price comparison', actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode })],
  ])('is requested by %s if it failed to load before', async (_, search) => {
    session.store.dispatch(resetSliceForPlanSelection());
    session.control.behave({ path: '*/favoritePharmacyDetails', response: 'error', times: 1 });
    await session.loadHome();
    expect(favorite()).toBeUndefined();
    await session.run(search);
    expect(favorite()).toMatchObject({ pharmacyId: expect.any(String) });
  });

  it('is priced for the compared drug when it arrives late', async () => {
    await session.run(actions.fetchFavoritePharmacyLocationSuccess(null));
    await session.run(actions.runDrugPriceSearchWithSearchTerm({ searchTerm: zip, drugCode }));
    await session.run(actions.fetchFavoritePharmacyLocation());
    expect(favorite()?.meta).toEqual(favoritePrices);
  });

  it('has no distance, and the opening hours of its newest record', async () => {
    await session.run(actions.runPharmacySearchWithCurrentLocation({ coordinates }));
    const [, chosen] = search().results;
    expect(chosen.distanceInMiles).toBeGreaterThan(0);
    await session.run(
      actions.setFavoritePharmacy({ favoritePharmacyLocation: chosen, previousLocation: favorite() }),
    );
    expect(favorite()).toEqual({ ...chosen, distanceInMiles: undefined });

    session.editResponse('/pharmacy-search', (body: PharmacyLocationsResponse) => ({
      ...body,
      pharmacies: body.pharmacies.map((pharmacy) => ({ ...pharmacy, hoursOfOperation: [] })),
    }));
    await session.run(actions.runPharmacySearchWithCurrentLocation({ coordinates }));
    expect(favorite()).toMatchObject({ pharmacyId: chosen.pharmacyId, hasHoursAvailable: false });
    expect(favorite()?.distanceInMiles).toBeUndefined();
    await session.run(actions.pharmacyDetailScreenFocused({ location: chosen }));
    expect(session.state().pharmacyDetailScreen.location?.hasHoursAvailable).toBe(false);
  });

  it('keeps its opening hours if the prices come without them', async () => {
    const { dailyHours } = favorite()!;
    expect(dailyHours).toHaveLength(7);
    editPrices((prices) =>
      prices.map((price) => ({ ...price, fhirPharmacy: { ...price.fhirPharmacy, hoursOfOperation: null } })),
    );
    await session.run(actions.runDrugPriceSearchWithMapLocation({ coordinates, drugCode }));
    const listed = search().results.find(({ pharmacyId }) => pharmacyId === favorite()?.pharmacyId);
    expect([favorite(), listed]).toMatchObject([{ dailyHours }, { dailyHours, meta: favoritePrices }]);
  });

  it('reuses its price for the same request, but not after the favorite has changed', async () => {
    await openDrug();
    await openDrug();
    expect(session.requestsTo('DrugPriceDetails')).toHaveLength(1);

    const chosen = await otherPharmacy();
    session.store.dispatch(
      actions.setFavoritePharmacy({ favoritePharmacyLocation: chosen, previousLocation: favorite() }),
    );
    await session.settled(() => favorite()?.meta);
    const [drug] = session.state().api.favoritePharmacyDrugPriceDetail.rawResponse?.pharmacyDrugPrices ?? [];
    expect(drug.pharmacies[0].pharmacyNPI).toBe(chosen.pharmacyId);
  });

  it.each([
    ['set', 'error'],
    ['set', 'drop'],
    ['set', 'noFields'],
    ['set', 'html'],
    ['remove', 'error'],
    ['remove', 'drop'],
    ['remove', 'html'],
  ] as const)('shows a %s at once and undoes it after "%s"', async (change, response) => {
    const previousLocation = favorite()!;
    const chosen = await otherPharmacy();
    session.control.behave({ path: '*/favoritePharmacy', response });
    session.store.dispatch(
      change === 'set'
        ? actions.setFavoritePharmacy({ favoritePharmacyLocation: chosen, previousLocation })
        : actions.removeFavoritePharmacy({ favoritePharmacyLocation: previousLocation }),
    );
    expect(favorite()).toEqual(change === 'set' ? chosen : null);
    await session.settled(() => session.state().favoritePharmacyError);
    expect(favorite()).toEqual(previousLocation);
    expect(currentToast()).toMatchObject({ type: 'error', visibilityTime: 10_000 });
  });

  it('hides the toast of a failed save at the next attempt, but no other toast', async () => {
    const save = actions.setFavoritePharmacy({
      favoritePharmacyLocation: await otherPharmacy(),
      previousLocation: favorite(),
    });
    session.control.behave({ path: '*/favoritePharmacy', response: 'error', times: 2 });
    for (const expected of ['error', 'error', undefined]) {
      session.store.dispatch(save);
      expect(currentToast()).toBeUndefined();
      await session.settled(() => !session.state().isFavoritePharmacySaving);
      expect(currentToast()?.type).toBe(expected);
    }

    showToast({ type: 'successToast', text2: 'Reminder snoozed' });
    await session.run(actions.removeFavoritePharmacy({ favoritePharmacyLocation: favorite()! }));
    expect(currentToast()?.text2).toBe('Reminder snoozed');
  });

  it.each([
    [['error', 'error'], 'the one before'],
    [['error', undefined], 'the second'],
    [[undefined, 'error'], 'the first'],
    // The server makes the change, but its response doesn't say so.
    [['nulls', 'nulls'], 'the second'],
  ] as const)(
    'is what the server holds after two quick changes with the responses %j: %s',
    async (responses, name) => {
      await session.run(actions.runPharmacySearch({ searchTerm: zip }));
      const [, first, second] = search().results;
      const expected = { 'the one before': favorite(), 'the first': first, 'the second': second }[name];
      const change = async (index: number, favoritePharmacyLocation: UIPharmacyLocation) => {
        session.control.behave({ path: '*/favoritePharmacy', response: responses[index] });
        session.store.dispatch(
          actions.setFavoritePharmacy({ favoritePharmacyLocation, previousLocation: favorite() }),
        );
        await session.idle();
      };
      const release = session.holdResponses('favoritePharmacy', 'PUT');
      await change(0, first);
      await change(1, second);
      release();
      await session.settled(() => !session.state().isFavoritePharmacySaving);
      expect(favorite()?.pharmacyId).toBe(expected?.pharmacyId);
      expect(currentToast()?.type).toBe(name === 'the second' ? undefined : 'error');
      await session.run(actions.fetchFavoritePharmacyLocation());
      expect(favorite()?.pharmacyId).toBe(expected?.pharmacyId);
    },
  );

  it('stays removed although a read would still return it', async () => {
    const favoritePharmacyLocation = favorite()!;
    let before: unknown;
    session.editResponse('/favoritePharmacyDetails', (body) => (before ??= body));
    await session.run(actions.fetchFavoritePharmacyLocation());
    await session.run(actions.removeFavoritePharmacy({ favoritePharmacyLocation }));
    await session.settled(() => !session.state().isFavoritePharmacySaving);
    await session.run(actions.fetchFavoritePharmacyLocation());
    expect(favorite()).toBeNull();

    session.control.behave({ path: '*/favoritePharmacy', response: 'error', times: 1 });
    await session.run(actions.setFavoritePharmacy({ favoritePharmacyLocation, previousLocation: null }));
    await session.settled(() => !session.state().isFavoritePharmacySaving);
    expect(favorite()).toBeNull();

    const time = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
    await session.run(actions.fetchFavoritePharmacyLocation());
    time.mockRestore();
    expect(favorite()).toEqual(favoritePharmacyLocation);
  });

  it.each([
    [['other', 'home'], undefined],
    [['other', null, 'home', 'other'], undefined],
    [[null, 'home'], undefined],
    [['other', 'home', null], undefined],
    // Only a read tells that the server has made the change.
    [['other'], 'nulls'],
    [['other', null], 'nulls'],
  ] as const)(
    'is the last of the choices %j (saving responds with %s), whichever of them a read returns',
    async (choices, response) => {
      session.control.behave({ path: '*/favoritePharmacy', response });
      const pharmacies = { home: favorite()!, other: await otherPharmacy() };
      const responses: unknown[] = [];
      session.editResponse('/favoritePharmacyDetails', (body) => {
        responses.push(body);
        return body;
      });
      const read = () => session.run(actions.fetchFavoritePharmacyLocation());
      await read();
      for (const choice of choices) {
        const previousLocation = favorite()!;
        session.store.dispatch(
          choice
            ? actions.setFavoritePharmacy({ favoritePharmacyLocation: pharmacies[choice], previousLocation })
            : actions.removeFavoritePharmacy({ favoritePharmacyLocation: previousLocation }),
        );
        await session.settled(() => !session.state().isFavoritePharmacySaving);
        await read();
      }
      const last = choices.at(-1);
      expect(responses.length).toBeGreaterThan(choices.length);
      for (const response of responses) {
        session.editResponse('/favoritePharmacyDetails', () => response);
        await read();
        expect(favorite()?.pharmacyId).toBe(last ? pharmacies[last].pharmacyId : undefined);
      }
    },
  );

  it.each([
    ['before the change', 'favoritePharmacyDetails', 'GET'],
    ['while the change is saved', 'favoritePharmacy', 'PUT'],
  ])('is not undone by a response that was requested %s', async (_, held, method) => {
    const read = actions.fetchFavoritePharmacyLocation();
    let before: unknown;
    session.editResponse('/favoritePharmacyDetails', (body) => (before ??= body));
    await session.run(read);
    const chosen = await otherPharmacy();
    const change = actions.setFavoritePharmacy({
      favoritePharmacyLocation: chosen,
      previousLocation: favorite(),
    });
    const release = session.holdResponses(held, method);
    for (const step of method === 'GET' ? [read, change] : [change, read]) {
      session.store.dispatch(step);
      await session.idle();
    }
    release();
    await session.idle();
    expect(favorite()?.pharmacyId).toEqual(chosen.pharmacyId);
  });
});

it("downloads the mail-order form without the member's tokens", async () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  await session.run(actions.getHomeDeliveryOrderForm('https://www.velorin-qv.example/docs/form.pdf'));
  expect(session.state().homeDelivery.orderForm.filePath).toMatch(/home-delivery-order-form-.*\.pdf$/);
  expect(fetched.mock.calls.map(([, request]) => request?.headers)).toEqual([{}]);
});

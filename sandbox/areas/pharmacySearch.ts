import type { Raw } from '../../src/features/pharmacy/core/types/common';
import type {
  DrugAlternativesResponse,
  DrugPriceDetailResponse,
  DrugSearchResponse,
} from '../../src/features/pharmacy/core/types/drugs';
import type {
  FavoritePharmacyChange,
  PharmacyLocationsResponse,
} from '../../src/features/pharmacy/core/types/pharmacies';
import { errorResponse } from '../errors.ts';
import type { SandboxMember } from '../members/types.ts';
import { alternativesOf } from '../pharmacy/search/alternatives.ts';
import { drugByNdc, searchDrugs } from '../pharmacy/search/drugs.ts';
import {
  homePharmacies,
  pharmaciesAround,
  pharmacyByNpi,
  pharmacyRecord,
  type Pharmacy,
} from '../pharmacy/search/pharmacies.ts';
import { drugPriceEntry, mailOrderPrice, retailPrice, type Order } from '../pharmacy/search/prices.ts';
import { findPlace } from '../places.ts';
import { languageOf, planLink } from '../request.ts';
import { remembered, rememberedFor, type World } from '../world.ts';

import type { PlanArea, PlanContext } from './area.ts';

const membersWithFavorite = ['elena', 'grace', 'victor'];

const favoriteOf = rememberedFor(({ id }: SandboxMember): { pharmacy?: Pharmacy } => ({
  pharmacy: membersWithFavorite.includes(id) ? homePharmacies[0] : undefined,
}));

/** The home town's pharmacies and all search results, by NPI. Each keeps the town of the first search that found it. */
const offered = remembered(
  () => new Map<string | null, Pharmacy>(homePharmacies.map((pharmacy) => [pharmacy.npi, pharmacy])),
);

const findPharmacy = (world: World, npi: string | null) => offered(world).get(npi) ?? pharmacyByNpi(npi);

/** A valid ZIP code without any pharmacy, for trying out an empty result. */
const emptyZip = '00000';

/** `undefined` if the request names no valid location. */
function pharmaciesFor(world: World, c: PlanContext): Pharmacy[] | undefined {
  const { npiCode, zipCode, cityState, latitude, longitude } = c.req.query();
  if (npiCode) return [findPharmacy(world, npiCode) ?? []].flat();
  if (zipCode === emptyZip) return [];
  const place = findPlace(zipCode ?? cityState ?? `${latitude},${longitude}`);
  const found =
    place && pharmaciesAround(place).map((pharmacy) => offered(world).get(pharmacy.npi) ?? pharmacy);
  found?.forEach((pharmacy) => offered(world).set(pharmacy.npi, pharmacy));
  return found;
}

function pageOf<Item>(c: PlanContext, items: Item[]): Item[] {
  const size = Number(c.req.query('resultsPerPage') ?? 20);
  const start = (Number(c.req.query('pageNumber') ?? 1) - 1) * size;
  return items.slice(start, start + size);
}

/** The drug and quantity that a price request asks about, or the error to respond with. */
function orderOf(c: PlanContext, ndc: string | undefined): Order | Response {
  const drug = drugByNdc(ndc);
  if (!drug) return errorResponse(404, 'There is no such drug.');
  const quantity = Number(c.req.query('qty') ?? drug.recommended30DayQty);
  const isWhole = Number.isInteger(quantity) && quantity >= 1 && quantity <= 999;
  if (!isWhole && quantity !== drug.recommended30DayQty) {
    return errorResponse(400, 'qty must be a whole number from 1 to 999, or the recommended quantity.');
  }
  return { drug, quantity, days: c.req.query('90DaySupply') === 'true' ? 90 : 30 };
}

const noLocation = () => errorResponse(400, 'Send zipCode, cityState, or latitude and longitude.');

/** Drug search, prices, alternatives, the pharmacy locator and the favorite pharmacy. */
export const pharmacySearch: PlanArea = (routes, world) => {
  const now = () => new Date(world.now());

  routes.get('/pharmacy/drugSearch', (c) => {
    const results = searchDrugs(c.req.query('drugName') ?? '').map(({ name, ndc }) => ({
      name,
      drugCode: ndc,
    }));
    if (results.length === 0) return errorResponse(404, 'No drug has this name.');
    return c.json<DrugSearchResponse>({ results, total: results.length });
  });

  routes.get('/pharmacy/rxSearch', (c) => {
    const order = orderOf(c, c.req.query('drugCode'));
    if (order instanceof Response) return order;
    const found = pharmaciesFor(world, c);
    if (!found) return noLocation();
    // A pharmacy that doesn't sell 90 days at once is missing there, so the pages for 30 and 90 days differ.
    const priced = found
      .map((pharmacy) => retailPrice(order, pharmacy, now()))
      .filter(({ yourTotalPay }) => order.days === 30 || yourTotalPay !== null);
    if (c.req.query('priceSort') === 'true')
      priced.sort((a, b) => (a.yourTotalPay ?? Infinity) - (b.yourTotalPay ?? Infinity));
    const retail = pageOf(c, priced);
    const listsMailOrder = retail.length > 0 && (c.req.query('pageNumber') ?? '1') === '1';
    const pharmacies = listsMailOrder ? [...retail, mailOrderPrice(order)] : retail;
    const { href } = planLink(c, `pharmacy/alternatives/${order.drug.ndc}`);
    return c.json<Raw<DrugPriceDetailResponse>>({
      pharmacyDrugPrices: [{ ...drugPriceEntry(order.drug, languageOf(c)), pharmacies }],
      totalPrimePharmacies: found.length,
      _links: { 'therapeutic-alternatives': { href } },
    });
  });

  routes.get('/pharmacy/alternatives/:ndc', (c) => {
    const drug = drugByNdc(c.req.param('ndc'));
    return drug
      ? c.json<DrugAlternativesResponse>(alternativesOf(drug))
      : errorResponse(404, 'There is no such drug.');
  });

  routes.get('/pharmacy-search', (c) => {
    const found = pharmaciesFor(world, c);
    if (!found) return noLocation();
    const pharmacies = pageOf(c, found).map((pharmacy) => pharmacyRecord(pharmacy, now()));
    return c.json<PharmacyLocationsResponse>({ pharmacies, totalPrimePharmacies: found.length });
  });

  routes.get('/pharmacy/favoritePharmacyDetails', (c) => {
    const { pharmacy } = favoriteOf(world, c.var.member);
    return c.json(pharmacy ? pharmacyRecord(pharmacy, now()) : {});
  });

  routes.put('/pharmacy/favoritePharmacy', async (c) => {
    const { favoritePharmacyNpi } = await c.req.json<FavoritePharmacyChange>();
    const pharmacy = findPharmacy(world, favoritePharmacyNpi);
    if (favoritePharmacyNpi !== null && !pharmacy) return errorResponse(400, 'There is no such pharmacy.');
    favoriteOf(world, c.var.member).pharmacy = pharmacy;
    return c.json<FavoritePharmacyChange>({ favoritePharmacyNpi });
  });

  routes.get('/pharmacy/favoritePharmacyDrugPriceDetails', (c) => {
    const order = orderOf(c, c.req.query('ndc'));
    if (order instanceof Response) return order;
    const { pharmacy } = favoriteOf(world, c.var.member);
    if (!pharmacy) return errorResponse(404, 'The member has no favorite pharmacy.');
    const extended = c.req.query('includeExtendedSupply') === 'true' && {
      yourTotalPay90Days: retailPrice({ ...order, days: 90 }, pharmacy, now()).yourTotalPay,
    };
    const pharmacies = [{ ...retailPrice(order, pharmacy, now()), ...extended }];
    return c.json<Raw<DrugPriceDetailResponse>>({
      pharmacyDrugPrices: [{ ...drugPriceEntry(order.drug, languageOf(c)), pharmacies }],
    });
  });
};

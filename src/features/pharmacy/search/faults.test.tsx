import { act, screen } from '@testing-library/react-native';

import { drugNamed } from '@sandbox/pharmacy/search/drugs';
import { homePharmacies } from '@sandbox/pharmacy/search/pharmacies';
import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import type { SandboxSession } from '@testing/sandboxSession';

import { runDrugPriceSearchWithSearchTerm } from '../core/slice';

import { openPharmacyScreen, pickDrug, submitPlace, typeDrug } from './searchFixture';

async function openDrug(session: SandboxSession) {
  await openPharmacyScreen(session, 'DrugPharmacySearch');
  await pickDrug('corvastat');
}

describeFaults('the drug search', {
  member: 'priya',
  path: '*/drugSearch',
  async open(session) {
    await openPharmacyScreen(session, 'DrugPharmacySearch');
    await typeDrug('warfarin');
  },
  loaded: () => screen.findByText('Warfarin 5 mg Tablet'),
});

describeFaults('the drug details', {
  member: 'elena',
  path: '*/rxSearch',
  open: openDrug,
  loaded: () => screen.findByText('30 Day: Quantity 30'),
});

describeFaults("the favorite's price", {
  member: 'elena',
  path: '*/favoritePharmacyDrugPriceDetails',
  open: openDrug,
  loaded: () => screen.findByTestId('pharmacy-price'),
  retry: null,
});

describeFaults('the alternatives', {
  member: 'elena',
  path: '*/alternatives/*',
  async open(session) {
    await openDrug(session);
    await press('Find Alternatives');
  },
  loaded: () => screen.findByText('Tier 1'),
});

describeFaults('the locator', {
  member: 'priya',
  path: '*/pharmacy-search',
  async open(session) {
    await openPharmacyScreen(session, 'DrugPharmacySearch', { searchMode: 'pharmacy' });
    await submitPlace('55120');
  },
  loaded: () => screen.findByText('64 results near 55120'),
});

describeFaults('the mail-order form', {
  member: 'elena',
  path: '*/rx-mail-order-form.pdf',
  isDownload: true,
  async open(session) {
    await openPharmacyScreen(session, 'DrugPharmacySearch', { searchMode: 'pharmacy' });
    await submitPlace('55120');
    await press('Home Delivery', 'tab');
    await press(/mail-order form/, 'link');
  },
  loaded: () => screen.findByText(/successfully downloaded/),
});

describeFaults("a pharmacy's screen", {
  member: 'priya',
  path: '*/pharmacy-search',
  open: (session) => openPharmacyScreen(session, 'PharmacyDetail', { pharmacyId: homePharmacies[0].npi }),
  loaded: () => screen.findByText('Market Square Pharmacy'),
});

describeFaults('the price comparison', {
  member: 'priya',
  path: '*/rxSearch',
  async open(session) {
    await openPharmacyScreen(session, 'ComparePrices');
    const search = runDrugPriceSearchWithSearchTerm({
      drugCode: drugNamed('Warfarin').ndc,
      searchTerm: '55120',
    });
    await act(async () => void session.store.dispatch(search));
  },
  loaded: () => screen.findByText('64 results near 55120'),
});

describeFaults('the favorite pharmacy', {
  member: 'elena',
  path: '*/favoritePharmacyDetails',
  open: (session) => openPharmacyScreen(session, 'PharmacyDetail', { pharmacyId: homePharmacies[0].npi }),
  loaded: () => screen.findByText('Market Square Pharmacy'),
  retry: null,
});

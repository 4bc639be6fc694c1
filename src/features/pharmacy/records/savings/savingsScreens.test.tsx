import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { drugNamed } from '@sandbox/pharmacy/search/drugs';
import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import { type SandboxSession, startSandboxSession } from '@testing/sandboxSession';

import { getDrugDetails, updateDrugSearchLocation, updateDrugSearchSelection } from '../../core/slice';
import type { RxssMemberSavings } from '../../core/types/savings';
import { loadPharmacy, openPrescription, openRecords } from '../recordsFixture';

import { usePrescriptionListHasSavings } from './usePrescriptionSavings';

const cards = () =>
  screen.queryAllByTestId(/^savings-suggestion-/).map(({ props }) => props.testID.slice(19));
const lowestPrice = /lowest priced option/;

async function showDrug({ store, settled }: SandboxSession, name: string) {
  await act(async () => {
    store.dispatch(updateDrugSearchLocation('55120'));
    store.dispatch(updateDrugSearchSelection({ name, drugCode: drugNamed(name).ndc }));
    store.dispatch(getDrugDetails({}));
  });
  await settled();
}

async function openRecommendations(session: SandboxSession, name: string) {
  await openRecords(session, 'SavingsOpportunities', { rxssCategory: 'recommendations' });
  await showDrug(session, name);
  await session.settled();
}

it('lists a prescription’s savings from high to low, and signs on with the card’s token', async () => {
  const navigation = await openPrescription(await startSandboxSession('elena'), 'Corvastat');
  await press('Find Savings Opportunities');
  expect(cards()).toEqual(['GS-0', 'TA-1', 'MO-2', 'PS-3']);
  expect(screen.getByTestId('savings-suggestion-GS-0')).toHaveTextContent(
    /Suggested to Save the Most.*\$60\.20/,
  );
  expect(screen.getByText('Last Fill Price: $70.00')).toBeTruthy();
  await fireEvent.press(screen.getAllByRole('link', { name: 'Continue to Savings Opportunities' })[1]);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'SsoWebView',
    params: { postObject: expect.stringMatching(/^x-sso-target=RXSAVINGS&.*RelayState=P\d+-TA$/) },
  });
});

describe('recommendations', () => {
  it('leave out a suggestion without a price, but keep a price of 0', async () => {
    const session = await startSandboxSession('elena');
    const prices: Record<string, object[]> = {
      'suggestion-GS': [],
      'suggestion-PS': [{ totalMemberCost: 0 }],
    };
    session.editResponse('/medicationCabinetRecommendations', ([record]: RxssMemberSavings[]) => [
      {
        ...record,
        priceOptions: record.priceOptions?.map((option) => ({
          ...option,
          prices: prices[option.suggestionId!] ?? option.prices,
        })),
      },
    ]);
    await openRecommendations(session, 'Corvastat');
    expect(cards()).toEqual(['PS-0', 'TA-1', 'MO-2']);
    expect(screen.getByText('As low as $0.00')).toBeTruthy();
  });

  it('belong to one drug, and claim the lowest price only after a response', async () => {
    const session = await startSandboxSession('elena');
    await openRecommendations(session, 'Corvastat');
    session.control.behave({ path: '*/medicationCabinetRecommendations', response: 'error', times: 1 });
    await showDrug(session, 'Lisinopril');
    await screen.findByText('Something Went Wrong');
    expect(cards()).toEqual([]);
    expect(screen.queryByText(lowestPrice)).toBeNull();
    await press('Try Again');
    await screen.findByText(lowestPrice);
  });

  it('claim nothing when all of them lack a price', async () => {
    const session = await startSandboxSession('elena');
    session.editResponse('/medicationCabinetRecommendations', ([record]: RxssMemberSavings[]) => [
      { ...record, priceOptions: [] },
    ]);
    await openRecommendations(session, 'Corvastat');
    await screen.findByText('Something Went Wrong');
    expect(screen.queryByText(lowestPrice)).toBeNull();
  });

  it('are disabled without the link to the savings service', async () => {
    const session = await startSandboxSession('elena');
    session.control.behave({ path: '*/medicationCabinetMedications', response: 'error' });
    await openRecommendations(session, 'Corvastat');
    const links = screen.getAllByRole('link', { name: 'Continue to Savings Opportunities' });
    for (const link of links) expect(link).toBeDisabled();
  });

  it('claim nothing when they can’t be requested', async () => {
    await openRecords(await startSandboxSession('elena'), 'SavingsOpportunities', {
      rxssCategory: 'recommendations',
    });
    expect(screen.getByText('Something Went Wrong')).toBeTruthy();
  });
});

it.each([
  [{ memberSavings: 60 }, false],
  [{ memberSavings: 0 }, true],
  [{ memberSavings: 60, savingsOptions: [{ suggestionId: 'suggestion-GS' }] }, false],
  [{ memberSavings: 0, savingsOptions: [{ suggestionId: 'suggestion-GS', memberSavings: 0 }] }, true],
])('a prescription with the opportunity %j has the lowest price: %s', async (opportunity, expected) => {
  const session = await startSandboxSession('elena');
  session.editResponse('/medicationCabinetOpportunities', (records: RxssMemberSavings[]) =>
    records.map((record) => ({
      ...record,
      opportunities: record.opportunities?.map(({ claim }) => ({ claim, ...opportunity })),
    })),
  );
  const navigation = await openPrescription(session, 'Corvastat');
  await act(async () => navigation.navigate('SavingsOpportunities', { rxssCategory: 'opportunities' }));
  await screen.findByText(expected ? lowestPrice : 'Something Went Wrong');
});

it.each([
  ['elena', true],
  ['rosa', false],
])('%s’s prescriptions have savings: %s', async (member, expected) => {
  const session = await startSandboxSession(member);
  await loadPharmacy(session);
  const { result } = await renderHook(usePrescriptionListHasSavings, { wrapper: session.wrapper });
  expect(result.current.prescriptionListHasSavings).toBe(expected);
});

describeFaults('the recommendations', {
  member: 'elena',
  path: '*/medicationCabinetRecommendations',
  open: (session) => openRecommendations(session, 'Corvastat'),
  loaded: () => screen.findByText('Suggested to Save the Most'),
});

describeFaults('the opportunities', {
  member: 'elena',
  path: '*/medicationCabinetOpportunities',
  open: async (session) => {
    const navigation = await openPrescription(session, 'Corvastat');
    await act(async () => navigation.navigate('SavingsOpportunities', { rxssCategory: 'opportunities' }));
  },
  loaded: () => screen.findByText('Suggested to Save the Most'),
});

describeFaults('the product ids', {
  member: 'elena',
  path: '*/medicationCabinetId',
  open: (session) => openPrescription(session, 'Corvastat'),
  loaded: () => screen.findByTestId('prescription-savings-card'),
  retry: null,
});

// The cabinet leaves out the savings that these would have added.
for (const endpoint of ['Savings', 'Opportunities', 'Id']) {
  describeFaults(`medicationCabinet${endpoint} in the cabinet`, {
    member: 'elena',
    path: `*/medicationCabinet${endpoint}`,
    open: (session) => openRecords(session, 'PharmacyRx'),
    loaded: () => screen.findByText(/Corvastat/),
    retry: null,
  });
}

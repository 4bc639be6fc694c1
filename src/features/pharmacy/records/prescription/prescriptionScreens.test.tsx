import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { ActionSheetIOS, Alert } from 'react-native';

import { checkLocationAccess, type PermissionStatus } from '@platform/permissions';
import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import { type SandboxSession, startSandboxSession } from '@testing/sandboxSession';

import { medicationNoteSelector } from '../../core/selectors/cabinet';
import { fetchMedicationDetails, updateDrugSearchLocation } from '../../core/slice';
import type { MedicationDetailsResponse, RxHistoryResponse } from '../../core/types/cabinet';
import { openPrescription, openRecords, paramsOf } from '../recordsFixture';

jest.mock('@platform/permissions', () => ({
  checkLocationAccess: jest.fn(async () => 'blocked'),
  requestLocationAccess: async () => 'blocked',
}));

const detailsPath = /medications\/\d+$/;
const count = ({ requested }: SandboxSession, path: RegExp) =>
  requested.filter((url) => path.test(url)).length;

async function open(drug: string, member = 'elena', tab?: string) {
  const session = await startSandboxSession(member);
  return { ...session, navigation: await openPrescription(session, drug, tab) };
}

afterEach(() => jest.restoreAllMocks());

describe('loading', () => {
  it('reuses what is held, retries a failure on reopening, and never shows another medication', async () => {
    const session = await startSandboxSession('elena');
    await openRecords(session, 'PharmacyRx');
    const visit = async (drug: RegExp, expected: string | RegExp) => {
      await press(drug);
      await screen.findByText(expected);
      await session.settled();
      await press('Back');
    };
    await visit(/Corvastat/, 'Prescriber: Imani Brooks');
    await visit(/Corvastat/, 'Prescriber: Imani Brooks');
    expect(count(session, detailsPath)).toBe(1);

    session.control.behave({ path: '*/medications/71002', response: 'error', times: 1 });
    await visit(/Albuterol/, /trouble loading your fill info/);
    await visit(/Albuterol/, 'Prescriber: Priscilla Oyelaran');
  });

  it('shows what the cabinet knows until the details have loaded, and "N/A" after a failure', async () => {
    const session = await startSandboxSession('elena');
    session.control.behave({ path: '*/medications/71001', response: 'error' });
    const release = session.holdResponses('71001');
    const navigation = await openPrescription(session, 'Corvastat');
    const header = screen.getByTestId('pharmacy-rx-info');
    expect(header).toHaveTextContent(/Ready for Refill.*Form: TabletDosage: 20mg/);
    screen.getByText(/Save up to/);
    release();
    await waitFor(() => expect(header).toHaveTextContent(/Form: N\/ADosage: N\/A/));

    const medicationDetails = { href: '/api/elsewhere' };
    session.holdResponses('elsewhere');
    await act(async () => navigation.setParams({ urls: { medicationDetails } }));
    expect(screen.queryByText(/N\/A/)).toBeNull();
  });

  it.each([
    ['at the top', 'known', ['Save up to', 'Compare Prices']],
    ['below the rest', 'late', ['Compare Prices', 'Save up to']],
  ])('shows savings %s if they are %s', async (_, state, order) => {
    const session = await startSandboxSession('elena');
    const release = state === 'late' ? session.holdResponses('medicationCabinetOpportunities') : undefined;
    await openPrescription(session, 'Corvastat');
    release?.();
    await screen.findByText(/Save up to/);
    const texts = screen.getAllByText(/^(Save up to|Compare Prices)/).map((text) => text.props.children);
    expect(texts.map((children) => [children].flat()[0])).toEqual(order);
  });

  it('offers no notes without a details link, although the store holds other details', async () => {
    const session = await open('Corvastat');
    await act(async () => session.navigation.setParams({ ...paramsOf(session, 'Albuterol'), urls: {} }));
    expect(screen.getByRole('button', { name: 'View Prescription Notes' })).toBeDisabled();
    expect(screen.queryByText(/Save up to/)).toBeNull();
  });
});

describe('the fill info', () => {
  it.each([
    [{ refillsRemaining: 0, rxStatus: 'Ready for Refill' }, false],
    [{ refillsRemaining: 5, rxStatus: 'No Action Needed' }, false],
    [{ refillsRemaining: 4, rxStatus: 'No Action Needed' }, true],
  ])('with %j of 5 has a next refill: %s', async (fields, hasRefill) => {
    const session = await startSandboxSession('elena');
    session.editResponse(detailsPath, (details: MedicationDetailsResponse) => ({ ...details, ...fields }));
    await openPrescription(session, 'Corvastat');
    expect(screen.getByText(`Refill Remaining: ${fields.refillsRemaining} (of 5)`)).toBeTruthy();
    expect(!screen.queryByText('Next Refill: N/A')).toBe(hasRefill);
    expect(!!screen.queryByText('Estimated Price: $70.00 ($2.33/unit)')).toBe(hasRefill);
  });

  it('shows missing prices as "N/A", and the NPI of a pharmacy without a name or phone number', async () => {
    await open('Prescription Name Not Available', 'victor');
    expect(screen.getByText('You Paid: N/A')).toBeTruthy();
    expect(screen.getByRole('link', { name: /^1\d{9}$/ })).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Call Pharmacy to Refill' })).toBeDisabled();
  });

  it('leads from the clinical approval to its review', async () => {
    await open('Immunara');
    await press('Show Clinical Approval Details');
    expect(screen.getByText(/Effective Until: \w+/)).toBeTruthy();
    await press(/^CR-/, 'link');
    await screen.findByText('Clinical Review Expiring');
  });

  it('leads to the past claims and the costs of one', async () => {
    await open('Corvastat');
    for (const price of ['Total Price: $310.00', 'You Paid: $70.00']) screen.getByText(price);
    await press('Past Claims', 'link');
    const cards = await screen.findAllByTestId('claim-card-heading');
    expect(cards).toHaveLength(4);
    await fireEvent.press(cards[1]);
    await screen.findByText('Claim Total:');
    expect(screen.getByTestId('expandable-card-inner')).toHaveTextContent(
      /Claim Total:\$310\.00You may owe:\$70\.00$/,
    );
    expect(screen.getByRole('button', { name: 'Live chat with a Claims Expert' })).toBeTruthy();
    await screen.findByRole('button', { name: 'Call a Claims Expert' });
  });

  it('tells a reversed claim from the fill with the same number', async () => {
    const { editResponse } = await open('Corvastat');
    editResponse('/history', (history: RxHistoryResponse) => {
      const [fill] = history.memberPrescriptions[0].prescriptionInformation;
      const reversal = { ...fill, totalAllowed: -310, memberPaid: -70 };
      return { memberPrescriptions: [{ prescriptionInformation: [fill, reversal] }] };
    });
    await press('Past Claims', 'link');
    await fireEvent.press((await screen.findAllByTestId('claim-card-heading'))[1]);
    expect(await screen.findByTestId('expandable-card-inner')).toHaveTextContent(
      /Claim Total:-\$310\.00You may owe:-\$70\.00$/,
    );
  });

  it('shows a quantity that comes with its unit, also in a past claim', async () => {
    await open('Albuterol');
    screen.getByText('Quantity: 8.5 GM');
    await press('Past Claims', 'link');
    await fireEvent.press((await screen.findAllByTestId('claim-card-heading'))[0]);
    await screen.findByText('8.5 GM');
  });
});

it('keeps several sections of the monograph open', async () => {
  await open('Corvastat', 'elena', 'drug-info');
  await press('Side Effects');
  await press('Precautions');
  expect(screen.getAllByRole('button', { expanded: true })).toHaveLength(2);
});

describe('comparing prices', () => {
  it('opens on home delivery for a specialty drug, around the favorite pharmacy', async () => {
    const { navigation, store } = await open('Immunara');
    expect(store.getState().pharmacy.favoritePharmacyLocation).not.toBeNull();
    await press('Compare Prices');
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'ComparePrices',
      params: { initialPharmacyListTab: 'home' },
    });
  });

  it('asks for a place when the device gives no position', async () => {
    const { store } = await open('Losartan', 'rosa');
    await act(async () => void store.dispatch(updateDrugSearchLocation({ latitude: 41, longitude: -93 })));
    let block = (_: PermissionStatus) => {};
    const holdStatus = () =>
      jest.mocked(checkLocationAccess).mockReturnValueOnce(new Promise((resolve) => (block = resolve)));
    holdStatus();
    await press('Compare Prices');
    const button = screen.getByRole('button', { name: /Compare Prices/ });
    expect(button).toBeDisabled();
    expect(within(button).getByLabelText('Loading')).toBeOnTheScreen();

    // Nothing opens beneath the notes, nor once the member has moved on.
    const question = 'Your location is needed for price estimates';
    const expectNoQuestion = async () => {
      await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
      expect(screen.queryByText(question)).toBeNull();
    };
    await press('View Prescription Notes');
    await act(async () => block('blocked'));
    await press('Close Notes');
    await waitFor(() => expect(screen.queryByTestId('note-input')).toBeNull());
    await expectNoQuestion();

    holdStatus();
    await press('Compare Prices');
    await press('Past Claims', 'link');
    await act(async () => block('blocked'));
    await press('Back');
    await expectNoQuestion();
    await press('Compare Prices');
    await screen.findByText(question);
  });
});

describe('the note', () => {
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('note-input'), text);
  const save = async (session: SandboxSession, text: string) => {
    await press('View Prescription Notes');
    await type(text);
    await press('Save');
    await session.settled();
    await waitFor(() => expect(screen.queryByTestId('note-input')).toBeNull());
  };

  it('can be deleted, written anew and changed in one visit, with one request each', async () => {
    const session = await open('Corvastat');
    await save(session, '');
    await save(session, 'First');
    await save(session, 'Second');
    expect(medicationNoteSelector(session.store.getState())?.note).toBe('Second');
    expect([count(session, /notes$/), count(session, detailsPath)]).toEqual([3, 1]);
  });

  it.each([
    ['Corvastat', ['', 'First', 'Second']],
    ['Albuterol', ['First', 'Second', '']],
  ])('of %s can be saved as %j if older details lack the link', async (drug, texts) => {
    const session = await startSandboxSession('elena');
    let copy: MedicationDetailsResponse | undefined;
    session.editResponse<MedicationDetailsResponse>(detailsPath, ({ _links, ...details }) => {
      const { createNotes, updateNotes, deleteNotes } = _links;
      const possible = details.notes.length > 0 ? { updateNotes, deleteNotes } : { createNotes };
      return (copy ??= { ...details, _links: possible });
    });
    await openPrescription(session, drug);
    for (const text of texts) {
      await save(session, text);
      copy = undefined;
    }
    expect(medicationNoteSelector(session.store.getState())?.note ?? '').toBe(texts.at(-1));
  });

  it('is not changed through the link of a deleted one', async () => {
    const session = await startSandboxSession('elena');
    const updateNotes = { href: '/api/notes/deleted' };
    session.editResponse<MedicationDetailsResponse>(detailsPath, ({ _links, ...details }) => ({
      ...details,
      _links: { deleteNotes: _links.deleteNotes, updateNotes },
    }));
    await openPrescription(session, 'Corvastat');
    session.editResponse(detailsPath, (details) => details);
    for (const text of ['', 'First', 'Second']) await save(session, text);
    expect(medicationNoteSelector(session.store.getState())?.note).toBe('Second');
  });

  it('reloads the details after the first one, which they may not include yet', async () => {
    const session = await open('Albuterol');
    session.editResponse<MedicationDetailsResponse>(detailsPath, (details) => ({ ...details, notes: [] }));
    await save(session, 'Keep one at school');
    await press('View Prescription Notes');
    expect(screen.getByTestId('note-counter')).toHaveTextContent('18/5000');
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
    await type('Keep one at camp');
    await press('Save');
    await session.settled();
    expect([count(session, /notes$/), count(session, detailsPath)]).toEqual([2, 2]);
  });

  it('loads the id of a new note whose response has none', async () => {
    const session = await open('Corvastat');
    await save(session, '');
    session.editResponse(/notes$/, () => ({}));
    await save(session, 'First');
    expect(medicationNoteSelector(session.store.getState())?.noteId).toBeTruthy();
  });

  it('keeps a draft while the details reload', async () => {
    const session = await open('Corvastat');
    await press('View Prescription Notes');
    await type('Draft');
    const medicationDetailsUrl = paramsOf(session, 'Corvastat').urls.medicationDetails;
    await act(async () => void session.store.dispatch(fetchMedicationDetails({ medicationDetailsUrl })));
    await session.settled();
    expect(screen.getByTestId('note-input')).toHaveDisplayValue('Draft');
  });

  it('is not carried over to the next medication', async () => {
    const session = await open('Corvastat');
    await act(async () => session.navigation.setParams(paramsOf(session, 'Albuterol')));
    await session.settled();
    await press('View Prescription Notes');
    expect(screen.getByTestId('note-input')).toHaveDisplayValue('');
  });

  it.each([
    ['creating', 'Albuterol', 'Draft'],
    ['changing', 'Corvastat', 'Draft'],
    ['deleting', 'Corvastat', ''],
  ])('keeps the text and alerts once each time %s it fails', async (_, drug, text) => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
    const session = await open(drug);
    await press('View Prescription Notes');
    await type(text);
    for (const response of ['error', 'drop', 'html'] as const) {
      alert.mockClear();
      session.control.behaveNormally();
      session.control.behave({ path: '*/notes', response });
      await press('Save');
      await session.settled();
      expect(alert).toHaveBeenCalledTimes(1);
      await act(async () => alert.mock.calls[0][2]?.[0].onPress?.());
      expect(screen.getByTestId('note-input')).toHaveDisplayValue(text);
    }
  });

  it('reports a failure and keeps the text although the member has left the prescription', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
    const session = await startSandboxSession('elena');
    const navigation = await openRecords(session, 'PharmacyRx');
    const reopen = async (drug: RegExp) => {
      await press(drug);
      await session.settled();
      await press('View Prescription Notes');
    };
    await reopen(/Albuterol/);
    await type('Draft');
    session.control.behave({ path: '*/notes', response: 'error' });
    const release = session.holdResponses('notes', 'POST');
    await press('Save');
    await act(async () => navigation.goBack());
    release();
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));

    await reopen(/Corvastat/);
    expect(screen.getByTestId('note-input')).not.toHaveDisplayValue('Draft');
    await act(async () => navigation.goBack());
    await reopen(/Albuterol/);
    expect(screen.getByTestId('note-input')).toHaveDisplayValue('Draft');
    session.control.behaveNormally();
    await press('Save');
    await waitFor(() => expect(screen.queryByTestId('note-input')).toBeNull());
    expect(alert).toHaveBeenCalledTimes(1);
  });

  it('is saved in the sheet, which meanwhile neither closes nor opens another modal', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
    const session = await open('Albuterol');
    await press('View Prescription Notes');
    await type('Draft');
    const release = session.holdResponses('notes', 'POST');
    await press('Save');
    await screen.findByText(/^Saving/);
    // If the session ended with one modal over another, iOS would close only the upper one.
    const modals = screen.container.queryAll(({ props }) => props.navigationBarTranslucent);
    expect(modals).toHaveLength(1);
    await fireEvent(modals[0], 'requestClose');
    await press('Close Notes');
    expect(alert).not.toHaveBeenCalled();
    release();
    await waitFor(() => expect(screen.queryByText(/^Saving/)).toBeNull());
  });

  it('asks before it discards a change, which then stays discarded', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
    const actionSheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
    const session = await open('Albuterol');
    session.control.behave({ path: '*/notes', response: 'error' });
    await press('View Prescription Notes');
    await type('Draft');
    await press('Save');
    await session.settled();
    await press('Close Notes');
    const [title, , buttons] = alert.mock.lastCall!;
    const choose = (name: string) => act(async () => buttons?.find(({ text }) => text === name)?.onPress?.());
    expect(title).toBe('Close without saving?');
    // On iOS, a modal can't be dismissed while it presents an action sheet.
    expect(actionSheet).not.toHaveBeenCalled();
    await choose('Cancel');
    expect(screen.getByTestId('note-input')).toHaveDisplayValue('Draft');
    await choose('Close Without Saving');
    expect(screen.getByTestId('note-input')).toHaveDisplayValue('');
    for (const drug of ['Corvastat', 'Albuterol'])
      await act(async () => session.navigation.setParams(paramsOf(session, drug)));
    await session.settled();
    await press('View Prescription Notes');
    expect(screen.getByTestId('note-input')).toHaveDisplayValue('');
  });
});

it('says so when a section of the drug info is not valid Base64', async () => {
  const session = await startSandboxSession('elena');
  session.editResponse('/drugInfo', (body) =>
    JSON.parse(JSON.stringify(body), (name, value) => (name === 'data' ? 'not Base64!' : value)),
  );
  await openPrescription(session, 'Corvastat', 'drug-info');
  await press('Side Effects');
  expect(screen.getAllByText("We're having trouble loading your drug info")).not.toEqual([]);
});

describeFaults('the fill info', {
  member: 'elena',
  path: '*/medications/71001',
  open: (session) => openPrescription(session, 'Corvastat'),
  loaded: () => screen.findByText('Prescriber: Imani Brooks'),
});

describeFaults('the drug info', {
  member: 'elena',
  path: '*/drugInfo',
  open: (session) => openPrescription(session, 'Corvastat', 'drug-info'),
  loaded: () => screen.findByText('Side Effects'),
});

describeFaults('the past claims', {
  member: 'elena',
  path: '*/history',
  open: async (session) => {
    await openPrescription(session, 'Corvastat');
    await press('Past Claims', 'link');
  },
  loaded: () => screen.findAllByTestId('claim-card-heading'),
});

describeFaults("a past claim's contacts", {
  member: 'elena',
  path: '*/contacts',
  async open(session) {
    await openPrescription(session, 'Corvastat');
    await press('Past Claims', 'link');
    await fireEvent.press((await screen.findAllByTestId('claim-card-heading'))[0]);
  },
  loaded: () => screen.findByText(/not a bill/i),
  retry: null,
});

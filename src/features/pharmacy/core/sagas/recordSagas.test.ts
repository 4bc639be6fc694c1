import { logOutSuccess, resetSliceForPlanSelection } from '@core/store/userSlice';
import { behaviorResponses } from '@sandbox/behaviors';

import { medicineCabinetAllMedicationsSelector } from '../selectors/prescriptions';
import { processedMedicineCabinetActiveRemindersSelector } from '../selectors/reminders';
import * as actions from '../slice';
import { initialState } from '../state';
import { localTimestamp } from '../transforms/reminders';
import type {
  MedicationDetailsResponse,
  MedicationNote,
  MedicationReminder,
  MedicineCabinetResponse,
} from '../types/cabinet';

import { startPharmacySession, type PharmacySession } from './sagaFixture';

let session: PharmacySession;
const cabinet = () => session.state().api.medicineCabinet;
const reminders = () => session.state().reminders;

beforeEach(async () => {
  session = await startPharmacySession();
});

describe('pharmacy home', () => {
  it('loads once for two triggers, then everything that it links', async () => {
    await session.run(actions.getPharmacyRxHome(), actions.getPharmacyRxHome());
    expect(session.requestsTo('find-care-rx')).toHaveLength(1);
    const { clinicalReviewsList, rxss, ...state } = session.state();
    expect(state).toMatchObject({
      hasPrime: true,
      isSingleSignOnOnly: false,
      favoritePharmacyLocation: { pharmacyId: expect.any(String) },
    });
    const lists = [
      cabinet().medications,
      reminders().medicationReminders,
      clinicalReviewsList,
      rxss.rxssOpportunities.opportunities,
    ];
    expect(lists).not.toContainEqual([]);
  });

  it.each([
    [['primeSSO', 'a', 'b'], false, false],
    [['primeSSO', 'a', 'b', 'c'], true, true],
    [['a', 'b', 'c', 'd'], true, false],
  ])(
    'with the links %j: hasPrime %s, single sign-on only %s, also while it reloads',
    async (names, hasPrime, isSingleSignOnOnly) => {
      const links = Object.fromEntries(['self', ...names].map((name) => [name, { href: '/link' }]));
      session.editResponse('/find-care-rx', () => ({ _links: { ...links, withoutHref: {} } }));
      await session.loadHome();
      expect(session.state()).toMatchObject({ clinicalReviewsError: false, clinicalReviewsList: [] });
      session.store.dispatch(actions.getPharmacyRxHome());
      expect(session.state()).toMatchObject({ resources: [], hasPrime, isSingleSignOnOnly });
    },
  );

  it.each(['error', 'empty', 'noFields'] as const)('reports an %s response', async (response) => {
    session.control.behave({ path: '*/find-care-rx', response });
    await session.loadHome();
    expect(session.state().resourcesError).toBe(true);
  });

  it.each([logOutSuccess(), resetSliceForPlanSelection()])('is abandoned at $type', async (end) => {
    const release = session.holdResponses('find-care-rx');
    session.store.dispatch(actions.getPharmacyRxHome());
    await session.idle();
    session.store.dispatch(end);
    release();
    await session.idle();
    expect(session.state()).toEqual(initialState);
  });

  it("doesn't swallow the next plan's load", async () => {
    await session.run(actions.getPharmacyRxHome(), resetSliceForPlanSelection(), actions.getPharmacyRxHome());
    expect(session.requestsTo('find-care-rx')).toHaveLength(2);
    expect(session.state().resources).not.toEqual([]);
  });

  it.each(behaviorResponses.filter((name) => name !== 'unauthorized'))(
    'ends every load when the linked endpoints respond with "%s"',
    async (response) => {
      session.control.behave({ path: '*/pharmacy/*', response });
      await session.loadHome();
      await session.run(
        actions.fetchMedicationReminders(),
        actions.fetchPrimeSso(),
        actions.fetchMedicineCabinetRecommendations({ ndc: '1', ncpdp: '2' }),
        actions.fetchClinicalReviewDocumentSearch({ documentId: '1' }),
        actions.getFavoritePharmacyDrugDetails({ ndc: '1' }),
      );
      expect(cabinet().medicationError).toBe(!['nulls', 'wrongTypes', 'wrongShapes'].includes(response));
    },
  );
});

it('takes a cabinet without medications for empty, not failed, and requests no reminders', async () => {
  session.editResponse<MedicineCabinetResponse>('/medicationCabinetMedications', (members) =>
    members.map((member) => ({ ...member, medications: [] })),
  );
  await session.loadHome();
  expect(cabinet().medicationError).toBe(false);
  expect(session.requestsTo('reminders')).toEqual([]);
});

it('reloads a failed cabinet to get the link of the reminders', async () => {
  session.control.behave({ path: '*/medicationCabinetMedications', response: 'error', times: 1 });
  await session.loadHome();
  await session.run(actions.fetchMedicationReminders());
  expect(reminders().medicationRemindersError).toBe(false);
  expect(reminders().medicationReminders).not.toEqual([]);
});

it('finds the reminders if only the pharmacy home links them', async () => {
  session.editResponse<MedicineCabinetResponse>('/medicationCabinetMedications', (members) =>
    members.map(({ medications, ...member }) => ({
      ...member,
      medications: medications.map((medication) => ({ ...medication, _links: {} })),
    })),
  );
  session.editResponse<{ _links: Record<string, { href: string }> }>('/find-care-rx', ({ _links }) => {
    const href = _links.medicationCabinetMedications.href.replace(/\w+$/, 'reminders');
    return { _links: { ..._links, reminders: { href } } };
  });
  await session.loadHome();
  expect(reminders().medicationRemindersError).toBe(false);
  expect(reminders().medicationReminders).not.toEqual([]);
});

describe('reminder updates', () => {
  const currentTimestamp = '2999-01-01T10:00:00+02:00';
  const snooze = (reminder: MedicationReminder) =>
    actions.updateMedicationReminderStatus({
      reminder,
      updateAction: 'snooze',
      statusDayCount: 3,
      currentTimestamp,
    });
  const dismiss = (reminder: MedicationReminder) =>
    actions.updateMedicationReminderStatus({
      reminder,
      updateAction: 'dismiss',
      statusDayCount: 0,
      currentTimestamp,
    });
  const active = () => processedMedicineCabinetActiveRemindersSelector(session.store.getState());

  beforeEach(async () => {
    await session.loadHome();
    await session.run(actions.reminderScreenFocusChanged(true));
  });

  it('reports a failed snooze even though a second one followed and succeeded', async () => {
    const [first, second] = active();
    session.control.behave({ path: '*/reminders/snooze', response: 'error', times: 1 });
    await session.run(snooze(first), snooze(second));
    await session.settled(
      () => !active().some(({ medicineClaimId }) => medicineClaimId === second.medicineClaimId),
    );
    expect(reminders()).toMatchObject({
      reminderSnoozedError: true,
      reminderSnoozed: true,
      reminderSnoozedDays: 3,
    });
    expect(active()).toContainEqual(first);
    expect(session.requestsTo('snooze')[0].url).toContain('2999-01-01T10%3A00%3A00%2B02%3A00');
  });

  it.each([
    ['the cabinet, which links them,', 'medicationCabinetMedications'],
    ['the pharmacy home', 'find-care-rx'],
  ])('reloads the reminders while %s is loading again', async (_, path) => {
    const [first] = active();
    const release = session.holdResponses(path);
    session.store.dispatch(actions.getPharmacyRxHome());
    await session.idle();
    session.store.dispatch(snooze(first));
    await session.idle();
    expect(reminders()).toMatchObject({ reminderSnoozed: true, medicationRemindersError: false });
    expect(active()).not.toContainEqual(first);
    release();
  });

  it.each([
    ['snooze', snooze],
    ['deletion', dismiss],
  ])('keeps a %s although the next list may not include it', async (_, change) => {
    const [reminder] = active();
    const old = reminders().medicationReminders;
    session.editResponse('/reminders', () => old);
    await session.run(change(reminder));
    await session.settled(() => reminders().reminderDismissed || reminders().reminderSnoozed);
    await session.idle();
    expect(active()).not.toContainEqual(reminder);
  });

  it('changes only the reminder that was updated, for as long as the list may not include that', async () => {
    const [reminder] = active();
    const earlier = { ...reminder, triggerDate: '2000-01-01', status: 'Dismissed' };
    const old = [reminder, earlier];
    session.editResponse('/reminders', () => old);
    const reload = () => session.run(actions.fetchMedicationReminders());
    await reload();
    await reload();
    expect(reminders().medicationReminders).toEqual(old);

    for (const [change, status] of [[snooze, 'Snoozed'] as const, [dismiss, 'Dismissed'] as const]) {
      session.store.dispatch(change(reminders().medicationReminders[0]));
      await session.idle();
      expect(reminders().medicationReminders).toMatchObject([{ status }, earlier]);
    }
    const time = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
    await reload();
    time.mockRestore();
    expect(reminders().medicationReminders).toEqual(old);
  });

  it.each([[[3, 0]], [[7, 3, 7]]])(
    'shows the last of the snoozes for %j days, where 0 deletes, whichever of them the list already includes',
    async (updates) => {
      const { medicineClaimId, type } = active()[0];
      const lists: MedicationReminder[][] = [];
      session.editResponse<MedicationReminder[]>('/reminders', (list) => {
        lists.push(list);
        return list;
      });
      await session.run(actions.fetchMedicationReminders());
      for (const statusDayCount of updates) {
        const reminder = reminders().medicationReminders.find(
          (other) => other.medicineClaimId === medicineClaimId && other.type === type,
        )!;
        const updateAction = statusDayCount ? 'snooze' : 'dismiss';
        session.store.dispatch(
          actions.updateMedicationReminderStatus({
            reminder,
            updateAction,
            statusDayCount,
            currentTimestamp: localTimestamp(),
          }),
        );
        await session.idle();
      }
      expect(lists).toHaveLength(updates.length + 1);
      for (const list of lists) {
        session.editResponse('/reminders', () => list);
        await session.run(actions.fetchMedicationReminders());
        expect(reminders().medicationReminders).toEqual(lists.at(-1));
      }
    },
  );

  it('keeps the list when a reminder lacks its link', async () => {
    await session.run(snooze({ ...active()[0], _links: {} }));
    expect(reminders()).toMatchObject({ reminderSnoozedError: true, medicationRemindersError: false });
    expect(session.requestsTo('snooze')).toEqual([]);
  });
});

it("doesn't give a late note to the medication that was opened meanwhile", async () => {
  await session.loadHome();
  const [first, second] = medicineCabinetAllMedicationsSelector(session.store.getState());
  await session.run(actions.fetchMedicationDetails(first));
  const { medicineId = 0, _links } = cabinet().medicationDetails!;
  const medication = first.medicationDetailsUrl!.href;
  const createNoteUrl = _links.createNotes!.href;
  session.control.behave({ path: '*/notes', response: 'noFields' });
  const release = session.holdResponses('notes', 'POST');

  session.store.dispatch(
    actions.createMedicationNote({ medication, medicineId, note: 'Late', createNoteUrl }),
  );
  session.store.dispatch(actions.fetchMedicationDetails(second));
  await session.idle();
  release();
  await session.settled(() => !cabinet().unsavedNotes[medication]);
  expect(cabinet().currentMedicationNote?.note).not.toBe('Late');
  expect(cabinet().medicationNoteSuccess).toBe(false);
});

it('keeps a note that was saved while older details were loading, also when they are loaded again', async () => {
  await session.loadHome();
  const [first, second] = medicineCabinetAllMedicationsSelector(session.store.getState());
  const medication = first.medicationDetailsUrl!.href;
  await session.run(actions.fetchMedicationDetails(first));
  const { medicineId, notes, _links } = cabinet().medicationDetails!;
  const change = { ...notes[0], note: 'New', updateNoteUrl: _links.updateNotes!.href };

  const path = medication.split('/').at(-1)!;
  const release = session.holdResponses(path);
  session.store.dispatch(actions.fetchMedicationDetails(first));
  await session.idle();
  session.store.dispatch(actions.updateMedicationNote({ medication, medicineId, ...change }));
  await session.idle();
  expect(cabinet()).toMatchObject({ medicationNoteSuccess: true, medicationDetailsLoading: true });
  release();
  await session.settled();
  expect(cabinet().currentMedicationNote?.note).toBe('New');

  session.editResponse<MedicationDetailsResponse>(`/${path}`, (details) => ({ ...details, notes }));
  const reopen = () =>
    session.run(actions.fetchMedicationDetails(second), actions.fetchMedicationDetails(first));
  await reopen();
  expect(cabinet().currentMedicationNote?.note).toBe('New');
  const time = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  await reopen();
  time.mockRestore();
  expect(cabinet().currentMedicationNote).toEqual(notes[0]);
});

it('keeps a deleted note away while the details still have it, and takes the id of the next one from them', async () => {
  await session.loadHome();
  const [first] = medicineCabinetAllMedicationsSelector(session.store.getState());
  const medication = first.medicationDetailsUrl!.href;
  const open = async (notes: MedicationDetailsResponse['notes']) => {
    session.editResponse<MedicationDetailsResponse>(`/${medication.split('/').at(-1)}`, (details) => ({
      ...details,
      notes,
    }));
    await session.run(actions.fetchMedicationDetails(first));
    return cabinet().currentMedicationNote;
  };
  await session.run(actions.fetchMedicationDetails(first));
  const { medicineId, notes, _links } = cabinet().medicationDetails!;
  const url = _links.createNotes!.href;
  const remove = async ({ noteId }: MedicationNote) => {
    session.store.dispatch(
      actions.deleteMedicationNote({ medication, medicineId, noteId, deleteNoteUrl: url }),
    );
    await session.settled(() => cabinet().medicationNoteSuccess);
  };

  await remove(notes[0]);
  expect(await open(notes)).toBeNull();

  session.control.behave({ path: '*/notes', response: 'noFields' });
  await session.run(
    actions.createMedicationNote({ medication, medicineId, note: 'Second', createNoteUrl: url }),
  );
  await session.settled(() => cabinet().medicationNoteSuccess);
  expect(await open(notes)).toEqual({ noteId: '', note: 'Second' });
  const second = { noteId: 7, note: 'Second' };
  expect(await open([second])).toEqual(second);
  await remove(second);
  expect(await open([])).toBeNull();
});

it.each([
  [['New', 'Newer', 'New'], undefined],
  [[null, 'Second', null, 'Third'], undefined],
  // The note's id is missing in the response to its creation.
  [[null, 'Second', 'Changed'], 'nulls'],
] as const)(
  'shows the last of the notes %j, whichever of them the details already include (creating responds with %s)',
  async (texts, response) => {
    await session.loadHome();
    const [first] = medicineCabinetAllMedicationsSelector(session.store.getState());
    const medication = first.medicationDetailsUrl!.href;
    const path = `/${medication.split('/').at(-1)}`;
    const responses: MedicationDetailsResponse[] = [];
    session.editResponse<MedicationDetailsResponse>(path, (details) => {
      responses.push(details);
      return details;
    });
    session.control.behave({ path: '*/notes', method: 'POST', response });
    const open = async () => {
      await session.run(actions.fetchMedicationDetails(first));
      return cabinet().currentMedicationNote;
    };

    let shown = await open();
    const { medicineId, _links } = cabinet().medicationDetails!;
    const url = _links.createNotes!.href;
    for (const note of texts) {
      const change = { medication, medicineId, noteId: shown?.noteId ?? '' };
      session.store.dispatch(
        note === null
          ? actions.deleteMedicationNote({ ...change, deleteNoteUrl: url })
          : shown
            ? actions.updateMedicationNote({ ...change, note, updateNoteUrl: url })
            : actions.createMedicationNote({ ...change, note, createNoteUrl: url }),
      );
      await session.settled(() => cabinet().medicationNoteSuccess);
      shown = await open();
    }
    for (const details of responses) {
      session.editResponse(path, () => details);
      expect((await open())?.note).toBe(texts.at(-1));
    }
  },
);

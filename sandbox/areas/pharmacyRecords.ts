import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';

import type { DrugInfoResponse, ReminderUpdate } from '../../src/features/pharmacy/core/types/cabinet';
import { errorResponse } from '../errors.ts';
import { apiDate } from '../format.ts';
import { medicationFeatures } from '../members/features.ts';
import {
  cabinetResponse,
  daysOfSupply,
  detailsResponse,
  historyResponse,
  type LinkTo,
  reminderResponse,
} from '../pharmacy/records/cabinet.ts';
import { recordsOfPlan } from '../pharmacy/records/households.ts';
import { type PharmacyRecords, type Prescription } from '../pharmacy/records/records.ts';
import { letterResponse, reviewsResponse } from '../pharmacy/records/reviews.ts';
import {
  opportunitiesResponse,
  productIdOf,
  recommendationsResponse,
  savingsSummaryResponse,
} from '../pharmacy/records/savings.ts';
import { drugByNdc } from '../pharmacy/search/drugs.ts';
import { monographOf } from '../pharmacy/search/monograph.ts';
import { languageOf, planLink } from '../request.ts';
import { remembered } from '../world.ts';

import type { PlanArea, PlanContext } from './area.ts';
import { pharmacyLinks } from './pharmacyHome.ts';

interface NoteRequest {
  medicineId: number;
  noteId: number | string;
  note: string;
}

const stateOf = remembered(() => ({ byPolicy: new Map<string, PharmacyRecords>(), lastNoteId: 9100 }));

const maxNoteLength = 5000;
/** Local time: "Z" would put the evening on the next day. */
const timestampPattern = /^(\d{4}-\d\d-\d\d)T[\d:.]+[+-]\d\d:\d\d$/;

const linksOf =
  (c: PlanContext): LinkTo =>
  (path) =>
    planLink(c, `pharmacy/${path}`);

const bodyOf = <Body>(c: PlanContext): Promise<Partial<Body>> => c.req.json<Body>().catch(() => ({}));

const notFound = (what: string) => errorResponse(404, `There is no such ${what}.`);

/** The medicine cabinet with its notes and reminders, clinical reviews, and prescription savings. */
export const pharmacyRecords: PlanArea = (routes, world) => {
  const recordsOf = ({ var: { member, plan } }: PlanContext): PharmacyRecords => {
    const { byPolicy } = stateOf(world);
    const records = byPolicy.get(plan.policyId) ?? recordsOfPlan(member, plan, new Date(world.now()));
    byPolicy.set(plan.policyId, records);
    return records;
  };
  const findPrescription = (c: PlanContext, id: unknown) =>
    recordsOf(c).prescriptions.find((prescription) => prescription.id === id);
  const medicationRoute = (path: string, respond: (prescription: Prescription, c: PlanContext) => object) =>
    routes.get(`/pharmacy/medications/:id${path}`, (c) => {
      const prescription = findPrescription(c, Number(c.req.param('id')));
      return prescription ? c.json(respond(prescription, c)) : notFound('medication');
    });

  routes.get('/pharmacy/medicationCabinetMedications', (c) => {
    const familyLinks = pharmacyLinks(c, medicationFeatures);
    const { prescriptions } = recordsOf(c);
    return c.json(
      cabinetResponse(c.var.member.family, prescriptions, linksOf(c), languageOf(c), familyLinks),
    );
  });
  medicationRoute('', (prescription, c) => detailsResponse(prescription, linksOf(c), languageOf(c)));
  medicationRoute('/history', (prescription, c) => historyResponse(prescription, languageOf(c)));
  medicationRoute('/drugInfo', ({ drug }, c): DrugInfoResponse => ({
    drugDetails: [{ drugCode: drug.ndc }],
    monographDetails: monographOf(drug, languageOf(c)),
  }));

  routes.on(['POST', 'PUT', 'DELETE'], '/pharmacy/notes', async (c) => {
    const { method } = c.req;
    const { medicineId, noteId, note } = await bodyOf<NoteRequest>(c);
    const prescription = findPrescription(c, medicineId);
    if (!prescription) return notFound('medication');
    if (method === 'POST' && prescription.note)
      return errorResponse(400, 'The medication already has a note.');
    if (method !== 'POST' && (!noteId || prescription.note?.noteId !== noteId)) return notFound('note');
    if (method === 'DELETE') {
      prescription.note = undefined;
      return c.body(null, 204);
    }
    if (!note || note.length > maxNoteLength) {
      return errorResponse(400, `A note has 1 to ${maxNoteLength} characters.`);
    }
    prescription.note = { noteId: prescription.note?.noteId ?? ++stateOf(world).lastNoteId, note };
    return c.json(prescription.note);
  });

  routes.get('/pharmacy/reminders', (c) =>
    timestampPattern.test(c.req.query('dateAndTime') ?? '')
      ? c.json(recordsOf(c).reminders.map((reminder) => reminderResponse(reminder, linksOf(c))))
      : errorResponse(400, 'dateAndTime must be a local ISO 8601 timestamp with its offset.'),
  );

  routes.put('/pharmacy/reminders/:action{snooze|dismiss}', async (c) => {
    const {
      medicineClaimId,
      type,
      triggerDate,
      status,
      statusDayCount = 0,
    } = await bodyOf<ReminderUpdate>(c);
    const [, today] = timestampPattern.exec(c.req.query('requestingTimestamp') ?? '') ?? [];
    if (!today)
      return errorResponse(400, 'requestingTimestamp must be a local ISO 8601 timestamp with its offset.');
    const isSnooze = c.req.param('action') === 'snooze';
    if (isSnooze ? status !== 'Snoozed' || !(statusDayCount > 0) : status !== 'Dismissed') {
      return errorResponse(400, 'The status or day count does not match the action.');
    }
    const reminder = recordsOf(c).reminders.find(
      (candidate) => candidate.prescription.id === medicineClaimId && candidate.type === type,
    );
    if (!reminder) return notFound('reminder');
    // Not compared: the member may delete a reminder before the list shows her snooze of it.
    if (!triggerDate) return errorResponse(400, 'triggerDate is missing.');
    reminder.status = status;
    if (isSnooze) reminder.triggerDate = apiDate(addDays(parseISO(today), statusDayCount));
    return c.body(null, 204);
  });

  routes.get('/pharmacy/medicationCabinetPriorAuthorization', (c) =>
    c.json(reviewsResponse(c.var.member.family, recordsOf(c).reviews, languageOf(c))),
  );
  routes.get(
    '/pharmacy/documents/search',
    (c) => letterResponse(recordsOf(c).reviews, c.req.query('documentID')) ?? notFound('document'),
  );

  routes.get('/pharmacy/medicationCabinetOpportunities', (c) =>
    c.json(opportunitiesResponse(c.var.member.family, recordsOf(c), languageOf(c))),
  );
  routes.get('/pharmacy/medicationCabinetSavings', (c) =>
    c.json(savingsSummaryResponse(c.var.member.family, recordsOf(c))),
  );
  routes.get('/pharmacy/medicationCabinetId', (c) => {
    const ndcs = c.req.query('ndcs')?.split(',') ?? [];
    if (ndcs.length === 0 || !ndcs.every(drugByNdc))
      return errorResponse(400, 'ndcs must list the codes of drugs.');
    return c.json(ndcs.map((ndc) => ({ ndc, productId: productIdOf({ ndc }) })));
  });
  routes.get('/pharmacy/medicationCabinetRecommendations', (c) => {
    const { ndc = '', ncpdps = '', quantity, daysSupply } = c.req.query();
    const isComplete = /^\d{11}$/.test(ndc) && /^\d+(,\d+){0,4}$/.test(ncpdps) && Number(quantity) > 0;
    if (!isComplete || Number(daysSupply) !== daysOfSupply)
      return errorResponse(
        400,
        `Send ndc without hyphens, up to five ncpdps, quantity, and ${daysOfSupply} as daysSupply.`,
      );
    const drug = drugByNdc(ndc);
    return drug
      ? c.json(recommendationsResponse(c.var.member, drug, Number(quantity), languageOf(c)))
      : notFound('drug');
  });
};

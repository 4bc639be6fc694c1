import { hasNextRefill } from '@features/pharmacy/core/transforms/medications';

import { coveragesOf } from '../coverage/policies.ts';
import { cardsOf } from '../idCards/cards.ts';
import { cabinetResponse } from '../pharmacy/records/cabinet.ts';
import { recordsOfPlan } from '../pharmacy/records/households.ts';
import { reviewsResponse } from '../pharmacy/records/reviews.ts';
import { findPlace } from '../places.ts';
import { familyProviders } from '../primaryCare/families.ts';
import { mailingAddressOf } from '../settings/accounts.ts';
import { createWorld } from '../world.ts';

import { members } from './index.ts';

const everyMember = members.map((member) => ({ ...member, member }));

it.each(everyMember)('the address, ZIP code and doctors of $id are in one town', ({ member }) => {
  const { city, zipCode } = mailingAddressOf(createWorld(), member) ?? {};
  const providers = familyProviders(member, member.plans[0], new Date()).flatMap(
    ({ primaryCareProvider = [], medicalGroup = [] }) => [...primaryCareProvider, ...medicalGroup],
  );
  const towns = [city, findPlace(zipCode)?.city, ...providers.map(({ addresses }) => addresses?.[0].city)];
  expect(new Set(towns.filter(Boolean)).size).toBe(1);
});

it.each(everyMember)('the ID cards of $id agree with the coverage', ({ member }) => {
  const [plan] = member.plans;
  const coverages = coveragesOf(member, plan, 2026, 'en');
  for (const { policyId, type, content } of cardsOf(member, plan, member)) {
    const policy = coverages.find((coverage) => coverage.policyId === policyId);
    const plans = { medical: policy?.medical, dental: policy?.dental, pharmacy: policy?.prescriptionDrug };
    const { idNumber, groupNumber, productType } = plans[type]?.planInfo ?? {};
    expect(content).toMatchObject({ subscriberId: idNumber, groupNumber });
    if (type === 'medical') expect(content.productType).toBe(productType);
  }
});

it.each(everyMember)('the relatives of $id who sign in have the same group number', ({ member }) => {
  const relatives = members.filter(({ family }) => family[0].mid === member.family[0].mid);
  const groups = relatives.flatMap((relative) =>
    cardsOf(relative, relative.plans[0], relative).map(({ content }) => content.groupNumber),
  );
  expect(new Set(groups).size).toBe(1);
});

it.each(everyMember)('of the latest fills of $id, those due first are ready first', ({ member }) => {
  const { prescriptions } = recordsOfPlan(member, member.plans[0], new Date());
  const medications = cabinetResponse(member.family, prescriptions.slice(0, 14), (href) => ({ href }), 'en')
    .flatMap((person) => person.medications)
    .filter((medication) => medication.nextRefillDate && hasNextRefill(medication))
    .map(({ nextRefillDate = '', rxStatus = '' }) => ({
      nextRefillDate,
      isDue: /^(ready|overdue)/i.test(rxStatus),
    }));
  const lastDue = medications.filter(({ isDue }) => isDue).map(({ nextRefillDate }) => nextRefillDate);
  for (const { nextRefillDate, isDue } of medications)
    if (!isDue) expect(lastDue.filter((date) => date > nextRefillDate)).toEqual([]);
});

it.each(everyMember)('every prescription of $id that is ready for a refill has a reminder', ({ member }) => {
  const { prescriptions, reminders } = recordsOfPlan(member, member.plans[0], new Date());
  const reminded = new Set(reminders.map(({ prescription }) => prescription));
  const ready = prescriptions.filter(({ isPast, status }) => !isPast && /^ready/i.test(status));
  expect(ready.filter((prescription) => !reminded.has(prescription))).toEqual([]);
});

it.each(everyMember)('the clinical reviews of $id were requested by the prescriber', ({ member }) => {
  const { family, plans } = member;
  const { prescriptions, reviews } = recordsOfPlan(member, plans[0], new Date());
  for (const { mid, response } of reviewsResponse(family, reviews, 'en')) {
    for (const { drug, provider } of response?.member?.case ?? []) {
      const own = prescriptions.find(
        (prescription) =>
          prescription.person.mid === mid && prescription.drug.ndc === drug?.[0]?.nationalDrugCode,
      );
      if (own) expect(`${provider?.givenName} ${provider?.familyName}`).toBe(own.prescriber);
    }
  }
});

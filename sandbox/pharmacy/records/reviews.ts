import { addDays } from 'date-fns/addDays';

import type {
  ClinicalReviewCaseRecord,
  ClinicalReviewMemberReply,
} from '../../../src/features/pharmacy/core/types/reviews';
import { apiDate } from '../../format.ts';
import type { Language } from '../../language.ts';
import type { Localized, Person } from '../../members/types.ts';
import { pdfResponse } from '../../pdf.ts';
import { homeTown } from '../../places.ts';
import type { DrugClass } from '../search/drugs.ts';

import { fullNameOf, namesOf, type Review } from './records.ts';

const outcomes: Record<NonNullable<Review['outcome']>, Localized> = {
  denied: {
    en: 'This drug is not covered by your plan for the reported diagnosis.',
    es: 'Su plan no cubre este medicamento para el diagnóstico indicado.',
  },
  withdrawn: { en: 'Your provider withdrew the request.', es: 'Su proveedor retiró la solicitud.' },
};

const diagnoses: Partial<Record<DrugClass, Localized>> = {
  asthma: { en: 'Moderate persistent asthma', es: 'Asma persistente moderada' },
  autoimmune: { en: 'Rheumatoid arthritis', es: 'Artritis reumatoide' },
  cholesterol: { en: 'High cholesterol', es: 'Colesterol alto' },
  migraine: { en: 'Migraine without aura', es: 'Migraña sin aura' },
};

const decidedStatuses = ['Approved', 'Denied', 'Closed', 'Expired', 'Expiring'];
const isDecided = ({ status }: Review) => decidedStatuses.includes(status);
const decidedOn = ({ submittedOn }: Review) => addDays(submittedOn, 4);
const approvedUntil = (review: Review) => addDays(decidedOn(review), 364);

/** Has characters that the client must encode. */
const documentIdOf = ({ id }: Review) => `letters/${id} 1`;

function caseOf(review: Review, language: Language): ClinicalReviewCaseRecord {
  const { drug, outcome, submittedOn, requestedBy } = review;
  const [givenName, familyName] = requestedBy.split(' ');
  const diagnosis = diagnoses[drug.drugClass];
  const isApproved = isDecided(review) && !outcome;
  return {
    caseIdentifier: review.id,
    statusCode: review.status,
    slaStartTimestamp: `${apiDate(submittedOn)}T09:30:00`,
    slaTurnAroundTime: `${apiDate(addDays(submittedOn, 7))}T17:00:00`,
    drug: [
      {
        drugName: drug.product,
        nationalDrugCode: drug.ndc,
        ...(isApproved && {
          paEffectuationFromDate: apiDate(decidedOn(review)),
          paEffectuationThruDate: apiDate(approvedUntil(review)),
        }),
        program: [
          {
            programTypeCode: drug.stepTherapy ? 'Step Therapy' : 'Prior Authorization',
            caseOutcomeDescription: outcome && outcomes[outcome][language],
          },
        ],
      },
    ],
    diagnosis: diagnosis ? [{ description: diagnosis[language] }] : [],
    provider: {
      givenName,
      familyName,
      cityName: homeTown.city,
      stateProvinceCode: homeTown.state,
      postalCode: homeTown.zip,
      phoneNumber: '5155550177',
    },
    ...(isDecided(review) && {
      caseOutcomeTimestamp: `${apiDate(decidedOn(review))}T14:00:00`,
      document: [{ id: documentIdOf(review), type: isApproved ? 'Approval Letter' : 'Decision Letter' }],
    }),
  };
}

/** Unlike the cabinet, this service sends `mid` as a string. */
export const reviewsResponse = (
  family: readonly Person[],
  reviews: readonly Review[],
  language: Language,
): ClinicalReviewMemberReply[] =>
  family.map((person) => {
    const cases = reviews.filter((review) => review.person === person).map((own) => caseOf(own, language));
    const { firstName: givenName, lastName: familyName } = namesOf(person);
    const member = { givenName, familyName, dateOfBirth: person.dateOfBirth, genderCode: person.gender };
    return { mid: person.mid, response: cases.length > 0 ? { member: { ...member, case: cases } } : {} };
  });

export function letterResponse(reviews: readonly Review[], documentId: string | undefined) {
  const review = reviews.find((candidate) => isDecided(candidate) && documentIdOf(candidate) === documentId);
  return (
    review &&
    pdfResponse('Clinical review decision', [
      `Case ${review.id} for ${fullNameOf(review.person)}`,
      review.drug.name,
      review.outcome ? outcomes[review.outcome].en : `Approved through ${apiDate(approvedUntil(review))}.`,
    ])
  );
}

import { combineStrings } from '@core/utils/text';

import type { Claim } from './types';

interface Person {
  firstName?: string;
  middleInitial?: string;
  lastName?: string;
}

export const getMemberDisplayName = (person?: Person): string | undefined =>
  person && combineStrings([person.firstName, person.middleInitial, person.lastName]);

export const getPatientDisplayName = (claim: Claim): string =>
  combineStrings([claim.patientFirstName, claim.patientMiddleInitial, claim.patientLastName]);

/** Claims carry no number of the patient: the name and the birth date stand for it in the member filter. */
export const getFilterMemberId = (claim: Claim): string =>
  `${getPatientDisplayName(claim).replace(/ /g, '-')}-${claim.patientBirthDate ?? ''}`;

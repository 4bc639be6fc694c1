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

/** Claims have no patient ID, so the member filter uses name and birth date instead. */
export const getFilterMemberId = (claim: Claim): string =>
  `${getPatientDisplayName(claim).replace(/ /g, '-')}-${claim.patientBirthDate ?? ''}`;

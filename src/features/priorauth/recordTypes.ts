import { isArrayWithLength } from '@core/utils/lists';

import { PRIOR_AUTH_REFERRAL_PROVIDER_TYPES as ROLES, PRIOR_AUTH_REFERRAL_TYPES as TYPES } from './constants';
import type { PriorAuthProvider, PriorAuthReferral } from './types';

type Providers = readonly PriorAuthProvider[] | undefined;
type Records = readonly PriorAuthReferral[] | null;

export const isPriorAuth = (type?: string): boolean =>
  type === TYPES.PREAUTHORIZATION || type === TYPES.RECOMMENDED_CLINICAL_REVIEWS;

export const isRecommendedClinicalReview = (record: PriorAuthReferral): boolean =>
  record.authorizationType === TYPES.PREAUTHORIZATION && record.authorizationRequestStatusCode === 'RR';

const withRole = (providers: Providers, role: string) =>
  providers?.find(({ providerTypeCode }) => providerTypeCode === role);

/** The provider who requested a prior authorization, or whom a referral refers to. */
export const findProvider = (type: string | undefined, providers: Providers) =>
  withRole(providers, isPriorAuth(type) ? ROLES.ATTENDING : ROLES.REFERRED) ??
  withRole(providers, ROLES.SERVICING);

export const findReferredBy = (providers: Providers) => withRole(providers, ROLES.REFERRING);

export const providerOf = (record: PriorAuthReferral) =>
  findProvider(record.authorizationType, record.providers);

const isValid = (record: PriorAuthReferral) => !isRecommendedClinicalReview(record) && !!providerOf(record);

const keep = (records: Records, matches: (record: PriorAuthReferral) => boolean) =>
  isArrayWithLength(records) ? records.filter(matches) : null;

/** What the dashboard shows: prior authorizations and referrals that have a provider. */
export const getAllValidPriorAuthReferrals = (records: Records) => records && records.filter(isValid);

export const getAllPriorAuthorizations = (records: Records) =>
  keep(records, (record) => record.authorizationType === TYPES.PREAUTHORIZATION && isValid(record));

export const getAllReferrals = (records: Records) =>
  keep(records, (record) => record.authorizationType === TYPES.REFERRAL);

export const getAllRecommendedClinicalReviews = (records: Records) =>
  keep(records, isRecommendedClinicalReview);

/*
 * Supplies the sample home response and the pieces of member state that go with it. The link
 * collection is the source: the home response embeds it, and `resourceOf` turns its entries into
 * the feature and link pairs used by the resource samples. Links that aren't in the collection are
 * written out by hand. The other plans, selectable plans and current user are separate samples
 * that don't read the home response.
 */
import type { PlanRecord } from '../../../core/store/member.ts';
import type { ResourceLink } from '../../../core/store/resources.ts';
import { sampleFamily } from '../family.ts';

import { mockNembraResponse } from './base.ts';
import { sandboxUrl, externalSites } from './urls.ts';

/**
 * `{mid}` has no dollar sign, so the template literal leaves it in the string as literal text.
 * Whatever opens this link has to fill in the member's value first.
 */
const pharmacySearchLink = `${externalSites.planRegionPreProduction}/findcare/redirect/v1/pharmacies/mid/{mid}`;

export const mockHomeResponseLink = { href: sandboxUrl('/api/home') };

export const mockHomeResponseLinkWithTitle = {
  title: 'Prime Therapeutics',
  href: externalSites.pharmacyBenefitManager,
};

/**
 * The keys double as feature names and their order carries over to `mockUserResourceCollection`,
 * so renaming or moving an entry changes that list as well. Some entries have a title beside the
 * address.
 */
export const mockHomeResponseLinkCollection = {
  self: { ...mockHomeResponseLink },
  'find-care': { href: sandboxUrl('/api/find-care') },
  'id-card': { href: sandboxUrl('/api/id-cards') },
  claims: { href: sandboxUrl('/api/claims') },
  'tiered-spending-summary': { href: sandboxUrl('/api/tiered-spending') },
  'spending-summary': { href: sandboxUrl('/api/spending') },
  coverage: { href: sandboxUrl('/api/coverages') },
  fennory: { href: sandboxUrl('/api/fennory') },
  'apple-wallet': { href: sandboxUrl('/api/id-cards/apple-wallet') },
  contacts: { href: sandboxUrl('/api/contacts') },
  'device-registration': { href: sandboxUrl('/api/device-registration') },
  preferences: { href: sandboxUrl('/api/preferred-contact-info') },
  mdlive: { href: sandboxUrl('/api/mdlive-authenticate') },
  'change-password': { href: sandboxUrl('/api/change-password') },
  'live-chat': { href: sandboxUrl('/api/livechat-prechat') },
  'spending-accounts': { href: sandboxUrl('/api/spendingaccounts') },
  preAuthReferrals: { href: sandboxUrl('/api/preAuthReferrals') },
  'find-care-now': { href: sandboxUrl('/api/find-care-now') },
  locarra: { href: externalSites.planRegion },
  'dr-on-demand': { href: sandboxUrl('/api/doctorOnDemand') },
  'id-card-images': { href: sandboxUrl('/api/id-cards/images') },
  'refresh-token': { href: sandboxUrl('/api/refreshToken') },
  'pharmacy-finder': { href: sandboxUrl('/api/pharmacyProvider') },
  'pharmacy-rx': { href: sandboxUrl('/api/rx-history') },
  'pharmacy-search': { href: pharmacySearchLink },
  'covid-19': { href: sandboxUrl('/api/covid-19') },
  'uib-receiveMessage': { href: sandboxUrl('/api/customerServiceMessages') },
  'uib-createMessage': { href: sandboxUrl('/api/customerServiceCreateMessage') },
  'uib-update': { href: sandboxUrl('/api/customerServiceMessageUpdate') },
  pharmacyBenefitManagerURL: { ...mockHomeResponseLinkWithTitle },
  AccountCustomURL: { title: 'MyKovrell', href: externalSites.planRegion },
  'primary-care-providers': { href: sandboxUrl('/api/viewPCP') },
  virtualCareUrl: { title: 'Teladoc', href: externalSites.virtualCare },
  'learn-to-live': { href: externalSites.learnToLive },
  'employee-assistance-program': { href: sandboxUrl('/api/eap') },
  findCareConcept: { href: sandboxUrl('/api/findCareConcept') },
  'rxss-home-id': { href: sandboxUrl('/api/rxss-home-id') },
  'rxss-opportunities': { href: sandboxUrl('/api/rxss-opportunities') },
  rxreminders: { href: sandboxUrl('/api/placeholder') },
  'my-health-history': { href: sandboxUrl('/api/healthHistory') },
  'engagement-opportunities': { href: sandboxUrl('/api/engagementOpportunities') },
};

/**
 * Derived from the collection's keys, so a misspelt or removed feature name fails to compile in
 * the calls below. `self` is left out because it isn't a feature.
 */
type Feature = Exclude<keyof typeof mockHomeResponseLinkCollection, 'self'>;

/**
 * Flattens a link object to its address and drops any title. For example, 'coverage' gives that
 * name with the sandbox address of `/api/coverages`.
 */
const resourceOf = (feature: Feature) => ({ feature, link: mockHomeResponseLinkCollection[feature].href });

export const mockUserResource = resourceOf('find-care');
/**
 * Written out because 'find-care-rx' isn't a key of the link collection, so `resourceOf` wouldn't
 * accept it.
 */
export const mockUserFindCareRxResource = { feature: 'find-care-rx', link: sandboxUrl('/api/find-care-rx') };
export const mockUserResourceCoverage = resourceOf('coverage');
export const mockUserResourcePharmacySearch = resourceOf('pharmacy-search');
export const mockUserResourceTieredSpendingSummary = resourceOf('tiered-spending-summary');
export const mockUserResourceClaims = resourceOf('claims');
export const mockUserResourcePriorAuth = resourceOf('preAuthReferrals');
export const mockUserResourceSpendingAccount = resourceOf('spending-accounts');
export const mockUserResourceEngagementOpportunities = resourceOf('engagement-opportunities');

/** The home response's links as the app stores them: in the same order, without `self`. */
export const mockUserResourceCollection = Object.keys(mockHomeResponseLinkCollection)
  .filter((name): name is Feature => name !== 'self')
  .map(resourceOf);

/**
 * A short list in its own order. 'primeSSO' isn't in the link collection either, so its entry is
 * spelled out, and `satisfies` checks that it has the same shape as the others.
 */
export const mockUserResourcePrimeCollection = [
  resourceOf('id-card'),
  resourceOf('claims'),
  resourceOf('spending-summary'),
  { feature: 'primeSSO', link: sandboxUrl('/api/primeSSO') },
] satisfies ResourceLink[];

/**
 * `_links` is the collection itself, not a copy, so a test that changes one changes the other.
 * Several text fields are empty strings rather than null, which is how this sample represents a
 * missing value.
 */
export const mockHomeResponse = {
  accountNumber: '',
  bva: true,
  dateOfBirth: '1999-01-01',
  has: false,
  healthPlanStatus: 'active',
  subLineOfBusiness: 'Retail',
  lineOfBusiness: 'Group',
  memberName: 'Jordan Avery',
  mid: '400218637',
  mobileExcluded: false,
  planState: 'QV1',
  _links: mockHomeResponseLinkCollection,
  csPhone: '',
  noActivePlan: false,
  gender: '',
  memberLastName: '',
  accountName: '',
  memberId: '',
  otherPlans: [],
};

/**
 * A shallow copy with one more field; it still shares `_links` and `otherPlans` with
 * `mockHomeResponse`.
 */
export const mockUserHomeResponse = { ...mockHomeResponse, isPharmacyUser: false };

export const mockUserPlanState = 'QV';

/**
 * Each plan name serves as both the stored value and the visible label, so the names have to stay
 * distinct to tell the options apart.
 */
export const mockUserPlans = ['HMO Employer Plan', 'Alternate Plan'].map((plan) => ({
  value: plan,
  label: plan,
}));

/**
 * The policy number appears only in the home link: policy 2 gives `/api/home?policyId=2`. Nothing
 * else in the record identifies the policy.
 */
const otherPlan = (policy: number, benefitsType: string, policyStatus: string, planType: string) => ({
  accountName: 'Quillon',
  lineOfBusiness: 'Group',
  benefitsType,
  policyStatus,
  planType,
  _links: { home: { href: sandboxUrl(`/api/home?policyId=${policy}`) } },
});

/**
 * Benefits and plan types are single strings with commas, not arrays. The second plan is the only
 * cancelled one, which gives code that separates plans by status something to leave out.
 */
export const mockUserOtherPlans = [
  otherPlan(1, 'Medical, Dental', 'Active', 'PPO+, PDENT'),
  otherPlan(2, 'Dental', 'Cancelled', 'PPO+'),
  otherPlan(3, 'Medical', 'Active', 'PPO+'),
] satisfies PlanRecord[];

/**
 * Holds just the ID token, taken from the token response so that both samples agree.
 */
export const mockUserStateWithIdToken = { tokens: { idToken: mockNembraResponse.idToken } };

const { subscriber } = sampleFamily;

/**
 * Built from the sample family, giving 'ELENA WHITAKER'. The home response has a different name
 * and birth date, so the two samples can't be compared with each other.
 */
export const mockCurrentUser = {
  memberName: `${subscriber.firstName} ${subscriber.lastName}`,
  dateOfBirth: subscriber.dateOfBirth,
};

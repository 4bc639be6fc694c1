import type { PlanRecord } from '../../../core/store/member.ts';
import type { ResourceLink } from '../../../core/store/resourceLink.ts';
import { sampleFamily } from '../family.ts';

import { onSandbox, outsideSites } from './addresses.ts';
import { mockNembraResponse } from './base.ts';

const pharmacySearchLink = `${outsideSites.planRegionPreProduction}/findcare/redirect/v1/pharmacies/mid/{mid}`;

export const mockHomeResponseLink = { href: onSandbox('/api/home') };

export const mockHomeResponseLinkWithTitle = {
  title: 'Prime Therapeutics',
  href: outsideSites.pharmacyBenefitManager,
};

export const mockHomeResponseLinkCollection = {
  self: { ...mockHomeResponseLink },
  'find-care': { href: onSandbox('/api/find-care') },
  'id-card': { href: onSandbox('/api/id-cards') },
  claims: { href: onSandbox('/api/claims') },
  'tiered-spending-summary': { href: onSandbox('/api/tiered-spending') },
  'spending-summary': { href: onSandbox('/api/spending') },
  coverage: { href: onSandbox('/api/coverages') },
  fennory: { href: onSandbox('/api/fennory') },
  'apple-wallet': { href: onSandbox('/api/id-cards/apple-wallet') },
  contacts: { href: onSandbox('/api/contacts') },
  'device-registration': { href: onSandbox('/api/device-registration') },
  preferences: { href: onSandbox('/api/preferred-contact-info') },
  mdlive: { href: onSandbox('/api/mdlive-authenticate') },
  'change-password': { href: onSandbox('/api/change-password') },
  'live-chat': { href: onSandbox('/api/livechat-prechat') },
  'spending-accounts': { href: onSandbox('/api/spendingaccounts') },
  preAuthReferrals: { href: onSandbox('/api/preAuthReferrals') },
  'find-care-now': { href: onSandbox('/api/find-care-now') },
  locarra: { href: outsideSites.planRegion },
  'dr-on-demand': { href: onSandbox('/api/doctorOnDemand') },
  'id-card-images': { href: onSandbox('/api/id-cards/images') },
  'refresh-token': { href: onSandbox('/api/refreshToken') },
  'pharmacy-finder': { href: onSandbox('/api/pharmacyProvider') },
  'pharmacy-rx': { href: onSandbox('/api/rx-history') },
  'pharmacy-search': { href: pharmacySearchLink },
  'covid-19': { href: onSandbox('/api/covid-19') },
  'uib-receiveMessage': { href: onSandbox('/api/customerServiceMessages') },
  'uib-createMessage': { href: onSandbox('/api/customerServiceCreateMessage') },
  'uib-update': { href: onSandbox('/api/customerServiceMessageUpdate') },
  pharmacyBenefitManagerURL: { ...mockHomeResponseLinkWithTitle },
  AccountCustomURL: { title: 'MyKovrell', href: outsideSites.planRegion },
  'primary-care-providers': { href: onSandbox('/api/viewPCP') },
  virtualCareUrl: { title: 'Teladoc', href: outsideSites.virtualCare },
  'learn-to-live': { href: outsideSites.learnToLive },
  'employee-assistance-program': { href: onSandbox('/api/eap') },
  findCareConcept: { href: onSandbox('/api/findCareConcept') },
  'rxss-home-id': { href: onSandbox('/api/rxss-home-id') },
  'rxss-opportunities': { href: onSandbox('/api/rxss-opportunities') },
  rxreminders: { href: onSandbox('/api/placeholder') },
  'my-health-history': { href: onSandbox('/api/healthHistory') },
  'engagement-opportunities': { href: onSandbox('/api/engagementOpportunities') },
};

type Feature = Exclude<keyof typeof mockHomeResponseLinkCollection, 'self'>;

const resourceOf = (feature: Feature) => ({ feature, link: mockHomeResponseLinkCollection[feature].href });

export const mockUserResource = resourceOf('find-care');
export const mockUserFindCareRxResource = { feature: 'find-care-rx', link: onSandbox('/api/find-care-rx') };
export const mockUserResourceCoverage = resourceOf('coverage');
export const mockUserResourcePharmacySearch = resourceOf('pharmacy-search');
export const mockUserResourceTieredSpendingSummary = resourceOf('tiered-spending-summary');
export const mockUserResourceClaims = resourceOf('claims');
export const mockUserResourcePriorAuth = resourceOf('preAuthReferrals');
export const mockUserResourceSpendingAccount = resourceOf('spending-accounts');
export const mockUserResourceEngagementOpportunities = resourceOf('engagement-opportunities');

/** The home document's links as the application keeps them: in the same order, without `self`. */
export const mockUserResourceCollection = Object.keys(mockHomeResponseLinkCollection)
  .filter((name): name is Feature => name !== 'self')
  .map(resourceOf);

export const mockUserResourcePrimeCollection = [
  resourceOf('id-card'),
  resourceOf('claims'),
  resourceOf('spending-summary'),
  { feature: 'primeSSO', link: onSandbox('/api/primeSSO') },
] satisfies ResourceLink[];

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

export const mockUserHomeResponse = { ...mockHomeResponse, isPharmacyUser: false };

export const mockUserPlanState = 'QV';

export const mockUserPlans = ['HMO Employer Plan', 'Alternate Plan'].map((plan) => ({
  value: plan,
  label: plan,
}));

const otherPlan = (policy: number, benefitsType: string, policyStatus: string, planType: string) => ({
  accountName: 'Quillon',
  lineOfBusiness: 'Group',
  benefitsType,
  policyStatus,
  planType,
  _links: { home: { href: onSandbox(`/api/home?policyId=${policy}`) } },
});

export const mockUserOtherPlans = [
  otherPlan(1, 'Medical, Dental', 'Active', 'PPO+, PDENT'),
  otherPlan(2, 'Dental', 'Cancelled', 'PPO+'),
  otherPlan(3, 'Medical', 'Active', 'PPO+'),
] satisfies PlanRecord[];

export const mockUserStateWithIdToken = { tokens: { idToken: mockNembraResponse.idToken } };

const { subscriber } = sampleFamily;

export const mockCurrentUser = {
  memberName: `${subscriber.firstName} ${subscriber.lastName}`,
  dateOfBirth: subscriber.dateOfBirth,
};

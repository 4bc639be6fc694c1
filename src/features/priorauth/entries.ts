import { lazyScreen } from '@ui/navigation/lazyScreen';

export const PriorAuthReferralsNavigator = lazyScreen(
  async () => (await import('./PriorAuthReferralsNavigator')).PriorAuthReferralsNavigator,
);

// The claims stack mounts the recommended reviews and their filters itself.
export const RecommendedClinicalReviews = lazyScreen(
  async () => (await import('./screens/RecommendedClinicalReviews')).RecommendedClinicalReviews,
);
export const RecommendedClinicalReviewDetails = lazyScreen(
  async () => (await import('./screens/RecommendedClinicalReviewDetails')).RecommendedClinicalReviewDetails,
);
export const PriorAuthFilters = lazyScreen(
  async () => (await import('./screens/PriorAuthFilters')).PriorAuthFilters,
);
export const PriorAuthReferralFilterByDateRange = lazyScreen(
  async () =>
    (await import('./screens/PriorAuthReferralFilterByDateRange')).PriorAuthReferralFilterByDateRange,
);
export const PriorAuthReferralFilterByMember = lazyScreen(
  async () => (await import('./screens/PriorAuthReferralFilterByMember')).PriorAuthReferralFilterByMember,
);
export const PriorAuthReferralFilterByProvider = lazyScreen(
  async () => (await import('./screens/PriorAuthReferralFilterByProvider')).PriorAuthReferralFilterByProvider,
);

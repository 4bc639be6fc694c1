import { lazyScreen } from '@ui/navigation/lazyScreen';

/** The claims tab mounts these too. */
const loadReviews = () => import('./reviews/public');

export const ClinicalReviews = lazyScreen(async () => (await loadReviews()).ClinicalReviews);
export const ClinicalReviewDetails = lazyScreen(async () => (await loadReviews()).ClinicalReviewDetails);
export const ClinicalReviewDocument = lazyScreen(async () => (await loadReviews()).ClinicalReviewDocument);

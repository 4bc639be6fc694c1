export { ClinicalReviewDetails } from './screens/ClinicalReviewDetails';
export { ClinicalReviewDocument } from './screens/ClinicalReviewDocument';
export { ClinicalReviews } from './screens/ClinicalReviews';

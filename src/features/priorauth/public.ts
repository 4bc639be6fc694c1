/** What the home dashboard shows. */
export { RecentPriorAuthCards } from './components/RecentPriorAuthCards';
export { priorAuthReferralsLoadingSelector, priorAuthReferralsSelector } from './selectors';
export { useListRequest } from './useListRequest';

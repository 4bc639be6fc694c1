export { coverageApi } from './coverage/api';
export { engagementOpportunitiesApi } from './home/engagementApi';
export { spendingApi } from './spending/api';
export { spendingSlice } from './spending/slice';

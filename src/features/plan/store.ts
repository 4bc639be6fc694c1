export { coverageApi } from './coverage/api';
export { spendingApi } from './spending/api';
export { spendingSlice } from './spending/slice';

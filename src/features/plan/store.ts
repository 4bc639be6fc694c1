export { spendingApi } from './spending/api';
export { spendingSlice } from './spending/slice';

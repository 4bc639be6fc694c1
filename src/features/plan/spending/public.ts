import './texts';

export { spendingApi } from './api';
export { SpendingAccounts } from './components/SpendingAccounts';
export { spendingSlice } from './slice';
export { useGetSpendingAccounts } from './useSpendingAccounts';

import './texts';

export { spendingApi } from './api';
export { SpendingAccounts } from './components/SpendingAccounts';
export { useGetSpendingAccounts } from './useSpendingAccounts';

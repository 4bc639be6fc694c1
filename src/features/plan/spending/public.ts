import './texts';

export { SpendingAccounts } from './components/SpendingAccounts';
export { useGetSpendingAccounts } from './useSpendingAccounts';

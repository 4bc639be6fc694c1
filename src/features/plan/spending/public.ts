export { SpendingAccountsSection } from './components/SpendingAccountsSection';
export { useGetSpendingAccounts } from './useSpendingAccounts';

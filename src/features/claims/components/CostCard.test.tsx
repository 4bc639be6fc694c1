import { fireEvent, render, screen } from '@testing-library/react-native';

import { CostCard } from './CostCard';
import type { CostLine } from './CostLineItem';

const toggle = { expandButtonText: 'View', collapseButtonText: 'Hide' };
const line = (label: string): CostLine => ({ label, amount: 1, amountType: 'currency' });

it.each<[string, Omit<CostLine, 'label'>, string]>([
  ['a currency', { amount: 1234.5, amountType: 'currency' }, '$1,234.50'],
  ['a deduction', { amount: '125.50', amountType: 'currency', amountNegative: true }, '-$125.50'],
  ['a zero deduction', { amount: '0.00', amountType: 'currency', amountNegative: true }, '$0.00'],
  ['an amount with separators', { amount: '1,234.00', amountType: 'currency' }, '1,234.00'],
  ['a quantity', { amount: 30, amountType: 'quantity' }, '30'],
  ['nothing owed', { amount: 0, amountType: 'currency' }, '$0.00'],
  ['no amount', { amount: null, amountType: 'currency' }, 'Unavailable'],
])('shows %s', async (_, amount, text) => {
  await render(<CostCard lineItems={[{ label: 'Total', ...amount }]} />);
  screen.getByText(text);
});

it('expands and collapses the service costs below the summary', async () => {
  const services = [{ heading: 'Filling', lineItems: [line('Billed')] }];
  await render(<CostCard {...toggle} lineItems={[line('Total')]} serviceCosts={services} />);
  expect(screen.queryByText('Filling')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'View' }));
  screen.getByText('Filling');
  await fireEvent.press(screen.getByRole('button', { name: 'Hide' }));
  expect(screen.queryByText('Filling')).toBeNull();
});

it('expands services when there is no summary, and explains hidden drugs', async () => {
  await render(<CostCard {...toggle} serviceCosts={[{ lineItems: [line('Billed')] }]} isAdultDependent />);
  for (const text of ['Billed', 'Drug Information Not Available']) screen.getByText(text);
  expect(screen.queryByRole('button')).toBeNull();
});

import { screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import { MyHealthHistoryNavigator } from './MyHealthHistoryNavigator';

it('sorts visits by their slashed dates, newest first, and names what is missing', async () => {
  const { editResponse, open } = await startSandboxSession('rosa');
  const doctorVisits = [{}, { lastServiceDate: '12/30/2024' }, { lastServiceDate: '01/02/2025' }];
  editResponse('/healthHistory', () => ({ mid: '1', doctorVisits }));
  await open(MyHealthHistoryNavigator);
  await screen.findByText('Test Results');
  expect(screen.queryByTestId('member-picker')).toBeNull();

  await press('Doctor Visits and Reported Services');
  expect(await screen.findByTestId('my-health-history-card-0')).toHaveTextContent(/01\/02\/2025/);
  expect(screen.getByTestId('my-health-history-card-2')).toHaveTextContent(
    /Doctor Name Not Available.*Phone Number Not Available.*Service Date Not Available.*Service Not Available/,
  );
  await press('Back');
  await press('Test Results');
  screen.getByText('You have no test results');
});

it('shows only the selected dependent’s results, and no label for a missing result', async () => {
  const { open } = await startSandboxSession('elena');
  await open(MyHealthHistoryNavigator, {
    screen: 'MyHealthHistoryTestResults',
    params: { selectedMember: '400218639' },
  });
  await screen.findByText('Ferritin');
  expect(screen.getAllByTestId(/^my-health-history-card-/)).toHaveLength(2);
  expect(screen.getAllByText('Results:')).toHaveLength(1);
});

it('keeps members without an ID apart', async () => {
  const { editResponse, open } = await startSandboxSession('rosa');
  editResponse('/healthHistory', () => ({
    testResults: [{ testName: 'Glucose' }],
    dependents18: [{ mid: '', testResults: [{ testName: 'Ferritin' }] }],
  }));
  await open(MyHealthHistoryNavigator);
  await press('Test Results');
  screen.getByText('Glucose');
  expect(screen.queryByText('Ferritin')).toBeNull();
});

describeFaults('the health history', {
  member: 'elena',
  path: '*/healthHistory',
  open: ({ open }) => open(MyHealthHistoryNavigator),
  loaded: () => screen.findByText('ELENA WHITAKER'),
});

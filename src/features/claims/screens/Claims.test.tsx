import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { startSession } from '@core/api/pipelineFixture';
import { answerRequestsWith } from '@core/api/testing';
import { loginSuccess, setUserResources } from '@core/store/userSlice';
import { spendingApi } from '@features/plan/spending/public';
import { createSandbox } from '@sandbox/app';

import { claimsApi } from '../api';
import type { ClaimsScreenProps } from '../routes';

import { Claims } from './Claims';

const sandbox = createSandbox();
const plan = '/api/plans/8210450011';

const { store } = startSession(claimsApi, spendingApi);
afterEach(() =>
  act(() => {
    store.dispatch(claimsApi.util.resetApiState());
    store.dispatch(spendingApi.util.resetApiState());
  }),
);

it.each([
  ['shows the spending accounts', [{ feature: 'spending-accounts', link: `${plan}/spendingaccounts` }], 1],
  ['shows neither accounts nor an error to members without them', [], 0],
])('%s', async (_, resources, accounts) => {
  answerRequestsWith(sandbox.fetch);
  store.dispatch(loginSuccess({ tokens: await sandbox.control.signIn('elena'), username: 'elena' }));
  store.dispatch(
    setUserResources({ resources: [{ feature: 'claims', link: `${plan}/claims` }, ...resources] }),
  );
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Claims {...({} as ClaimsScreenProps<'Claims'>)} />
      </NavigationContainer>
    </Provider>,
  );
  expect(await screen.findByText('See all')).toBeOnTheScreen();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryAllByText('Health Savings Account')).toHaveLength(accounts);
  expect(screen.queryByTestId('home-section-error-container')).toBeNull();
});

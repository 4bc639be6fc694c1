import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { feedbackSlice } from '@core/store/feedbackSlice';
import type { AuthTokens } from '@core/store/member';
import { setStoreRef } from '@core/store/storeRef';
import { loginSuccess, userSlice } from '@core/store/userSlice';
import * as client from '@platform/feedbackClient';
import { reportError } from '@platform/monitoringClient';

import { initializeFeedbackManager, toggleFeedbackIntercept, useFeedbackManager } from './feedback';

jest.mock('@platform/feedbackClient');
jest.mock('@platform/monitoringClient');

const useManager = async () => {
  const store = configureStore({
    reducer: combineReducers({ feedback: feedbackSlice.reducer, user: userSlice.reducer }),
  });
  setStoreRef(store as unknown as Parameters<typeof setStoreRef>[0]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useFeedbackManager, { wrapper });
  const signIn = () =>
    act(() => store.dispatch(loginSuccess({ tokens: { accessToken: 'a' } as AuthTokens, username: 'rosa' })));
  return { result, signIn };
};

beforeEach(() => jest.clearAllMocks());

it('runs one session from the first home screen to the sign-out', async () => {
  const { result, signIn } = await useManager();
  await act(() => result.current.startFeedbackSession());
  expect(client.setCustomParameters).not.toHaveBeenCalled();

  await signIn();
  await act(() => {
    result.current.startFeedbackSession();
    result.current.startFeedbackSession();
  });
  expect(jest.mocked(client.setCustomParameters).mock.calls).toEqual([
    [{ isLoggedIn: true, environment: 'acceptance', planState: 'QV' }],
  ]);
  expect(client.setIntercept).toHaveBeenLastCalledWith(true);

  await act(() => result.current.endFeedbackSession());
  expect(client.setCustomParameters).toHaveBeenLastCalledWith({ isLoggedIn: false });
  expect(client.setIntercept).toHaveBeenLastCalledWith(false);
});

it('suppresses surveys during sign-in, chat and payment', () => {
  const intercepts = ['BottomTab', 'SsoWebView', 'Dashboard', 'Payments', 'Login'].map((route) => {
    toggleFeedbackIntercept(route);
    return jest.mocked(client.setIntercept).mock.lastCall?.[0];
  });
  expect(intercepts).toEqual([true, false, true, false, false]);
});

it('reports an error when the client fails to start', async () => {
  jest.mocked(client.initialize).mockRejectedValue(new Error('no key'));
  initializeFeedbackManager();
  await new Promise(process.nextTick);
  expect(reportError).toHaveBeenCalledWith('Medallia init failed: no key', 0);
  expect(client.setIntercept).not.toHaveBeenCalled();
});

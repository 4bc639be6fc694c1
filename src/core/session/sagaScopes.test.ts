import { configureStore, createAction, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call, put, takeLatest } from 'redux-saga/effects';

import { trackErrorEvent } from '../analytics/analytics';
import { updateUserIsIdle } from '../store/appSlice';
import { logOutSuccess, resetSliceForPlanSelection, setUserResources } from '../store/userSlice';

import { untilPlanChange, untilSignOut } from './sagaScopes';

jest.mock('../analytics/analytics', () => ({ trackErrorEvent: jest.fn() }));

const load = createAction<'well' | 'badly'>('load');
const loaded = createAction<string>('loaded');

const start = (until: typeof untilSignOut) => {
  const outcomes: unknown[] = [];
  let respond = (_text: string) => undefined as void;
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: object = {}, action: { type: string; payload?: unknown }) => {
      if (loaded.match(action)) outcomes.push(action.payload);
      return state;
    },
    middleware: () => new Tuple(sagaMiddleware),
  });
  sagaMiddleware.run(function* watch() {
    yield takeLatest(
      load,
      until(function* handle({ payload }: ReturnType<typeof load>) {
        if (payload === 'badly') throw new Error('broken');
        const text = (yield call(() => new Promise((resolve) => (respond = resolve)))) as string;
        yield put(loaded(text));
      }),
    );
  });
  const respondWith = async (text: string) => {
    respond(text);
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { store, outcomes, respondWith };
};

it.each([
  ['a sign-out', untilSignOut, logOutSuccess(), []],
  ['the idle limit', untilSignOut, updateUserIsIdle(), []],
  ['the idle limit, for a plan-scoped saga', untilPlanChange, updateUserIsIdle(), []],
  ['the choice of another plan', untilPlanChange, resetSliceForPlanSelection(), []],
  ['a plan’s new links', untilPlanChange, setUserResources({ resources: [] }), []],
  [
    'a plan’s new links, for a session-scoped saga',
    untilSignOut,
    setUserResources({ resources: [] }),
    ['late'],
  ],
])('after %s, an in-flight saga produces %j', async (_, until, ending, expected) => {
  const { store, outcomes, respondWith } = start(until);
  store.dispatch(load('well'));
  store.dispatch(ending);
  await respondWith('late');
  expect(outcomes).toEqual(expected);

  store.dispatch(load('well'));
  await respondWith('next');
  expect(outcomes).toEqual([...expected, 'next']);
});

it('keeps watching after a saga throws', async () => {
  const { store, outcomes, respondWith } = start(untilSignOut);
  store.dispatch(load('badly'));
  expect(trackErrorEvent).toHaveBeenCalled();
  store.dispatch(load('well'));
  await respondWith('well again');
  expect(outcomes).toEqual(['well again']);
});

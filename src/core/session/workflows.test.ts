import { configureStore, createAction, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call, put, takeLatest } from 'redux-saga/effects';

import { trackErrorEvent } from '../analytics/analytics';
import { logOutSuccess, setUserResources } from '../store/userSlice';

import { untilPlanChange, untilSignOut } from './workflows';

jest.mock('../analytics/analytics', () => ({ trackErrorEvent: jest.fn() }));

const load = createAction<'well' | 'badly'>('load');
const loaded = createAction<string>('loaded');

const start = (until: typeof untilSignOut) => {
  const outcomes: unknown[] = [];
  let answer = (_text: string) => undefined as void;
  const workflows = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: object = {}, action: { type: string; payload?: unknown }) => {
      if (loaded.match(action)) outcomes.push(action.payload);
      return state;
    },
    middleware: () => new Tuple(workflows),
  });
  workflows.run(function* watch() {
    yield takeLatest(
      load,
      until(function* handle({ payload }: ReturnType<typeof load>) {
        if (payload === 'badly') throw new Error('broken');
        const text = (yield call(() => new Promise((resolve) => (answer = resolve)))) as string;
        yield put(loaded(text));
      }),
    );
  });
  const answerWith = async (text: string) => {
    answer(text);
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { store, outcomes, answerWith };
};

it.each([
  ['a sign-out', untilSignOut, logOutSuccess(), []],
  ['a plan’s new links', untilPlanChange, setUserResources({ resources: [] }), []],
  [
    'a plan’s new links, for what belongs to the session',
    untilSignOut,
    setUserResources({ resources: [] }),
    ['late'],
  ],
])('after %s, what was under way brings %j', async (_, until, ending, expected) => {
  const { store, outcomes, answerWith } = start(until);
  store.dispatch(load('well'));
  store.dispatch(ending);
  await answerWith('late');
  expect(outcomes).toEqual(expected);

  store.dispatch(load('well'));
  await answerWith('next');
  expect(outcomes).toEqual([...expected, 'next']);
});

it('goes on watching after a workflow that failed', async () => {
  const { store, outcomes, answerWith } = start(untilSignOut);
  store.dispatch(load('badly'));
  expect(trackErrorEvent).toHaveBeenCalled();
  store.dispatch(load('well'));
  await answerWith('well again');
  expect(outcomes).toEqual(['well again']);
});

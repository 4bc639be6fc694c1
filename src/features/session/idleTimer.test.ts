import { createIdleTimer } from './idleTimer';

const minutes = (count: number) => count * 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('fires eight minutes after the last activity, and repeats while the session continues', () => {
  const onIdle = jest.fn(() => false);
  const timer = createIdleTimer(onIdle);
  timer.restart();
  jest.advanceTimersByTime(minutes(7));
  timer.restart();
  jest.advanceTimersByTime(minutes(7));
  expect(onIdle).not.toHaveBeenCalled();
  jest.advanceTimersByTime(minutes(1));
  expect(onIdle).toHaveBeenCalledTimes(1);

  onIdle.mockReturnValue(true);
  jest.advanceTimersByTime(minutes(8));
  expect(onIdle).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(minutes(60));
  expect(onIdle).toHaveBeenCalledTimes(2);
});

it.each([
  ['the return', 7, 0],
  ['the return', 8, 1],
  ['activity', 7, 0],
  ['activity', 8, 1],
  ['a sleep that nothing reports', 7, 0],
  ['a sleep that nothing reports', 8, 1],
])('on %s after %i minutes with timers suspended, fires %i times', (event, away, times) => {
  const onIdle = jest.fn(() => true);
  const timer = createIdleTimer(onIdle);
  timer.restart();
  jest.setSystemTime(Date.now() + minutes(away));
  if (event === 'activity') timer.restart();
  else if (event === 'the return') timer.catchUp();
  else jest.advanceTimersByTime(10_000);
  expect(onIdle).toHaveBeenCalledTimes(times);
});

it('continues the countdown of a timer that was stopped when the app unmounted', () => {
  const old = createIdleTimer(() => true);
  old.restart();
  jest.advanceTimersByTime(minutes(5));
  old.stop();

  const onIdle = jest.fn(() => true);
  createIdleTimer(onIdle).catchUp();
  jest.advanceTimersByTime(minutes(3) - 1);
  expect(onIdle).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onIdle).toHaveBeenCalledTimes(1);
});

it('is not delayed by a clock that is set back', () => {
  const onIdle = jest.fn(() => true);
  const timer = createIdleTimer(onIdle);
  timer.start();
  jest.setSystemTime(Date.now() - minutes(60));
  timer.catchUp();
  jest.advanceTimersByTime(minutes(8));
  expect(onIdle).toHaveBeenCalledTimes(1);
});

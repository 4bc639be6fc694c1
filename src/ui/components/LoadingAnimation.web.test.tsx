import { act, render } from '@testing-library/react-native';
import lottie from 'lottie-web/build/player/lottie_light';

import { searchAnimations } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { LoadingAnimation } from './LoadingAnimation.web';

jest.mock('@ui/theme/useReducedMotion');
jest.mock('lottie-web/build/player/lottie_light', () => ({ loadAnimation: jest.fn() }));

const player = { getDuration: () => 540, goToAndStop: jest.fn(), destroy: jest.fn() };
const animation = searchAnimations.pharmacy.en.light;
let waiting: FrameRequestCallback[] = [];

const drawAt = (milliseconds: number) => waiting.splice(0).forEach((draw) => draw(milliseconds));

const show = async () => {
  const shown = await render(<LoadingAnimation animation={animation} testId="loading" />);
  await act(async () => void (await animation.load()));
  return shown;
};

beforeEach(() => {
  jest.mocked(lottie.loadAnimation).mockReturnValue(player as never);
  player.goToAndStop.mockClear();
  waiting = [];
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((draw) => waiting.push(draw));
  jest.spyOn(globalThis, 'cancelAnimationFrame').mockImplementation(() => void waiting.splice(0));
});

it('plays from the first frame, again and again, until it leaves the screen', async () => {
  const { unmount } = await show();
  [1000, 1010, 1500, 10000, 10500].forEach(drawAt);
  expect(player.goToAndStop.mock.calls.map(([frame]) => frame)).toEqual([0, 30, 0, 30]);

  await unmount();
  expect(waiting).toEqual([]);
  expect(player.destroy).toHaveBeenCalled();
});

it('rests on a telling frame where less motion is wanted', async () => {
  jest.mocked(useReducedMotion).mockReturnValue(true);
  await show();
  expect(waiting).toEqual([]);
  expect(player.goToAndStop.mock.calls).toEqual([[225, true]]);
});

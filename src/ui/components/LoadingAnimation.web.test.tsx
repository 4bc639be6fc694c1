import { act, render } from '@testing-library/react-native';
import lottie from 'lottie-web/build/player/lottie_light';

import { searchAnimations } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { LoadingAnimation } from './LoadingAnimation.web';

jest.mock('@ui/theme/useReducedMotion');
jest.mock('lottie-web/build/player/lottie_light', () => ({ loadAnimation: jest.fn() }));

const player = { getDuration: () => 540, goToAndStop: jest.fn(), destroy: jest.fn() };
const animation = searchAnimations.pharmacy.en.light;
let queued: FrameRequestCallback[] = [];

const runFrameAt = (milliseconds: number) => queued.splice(0).forEach((callback) => callback(milliseconds));

const show = async () => {
  const shown = await render(<LoadingAnimation animation={animation} testId="loading" />);
  await act(async () => void (await animation.load()));
  return shown;
};

beforeEach(() => {
  jest.mocked(lottie.loadAnimation).mockReturnValue(player as never);
  player.goToAndStop.mockClear();
  queued = [];
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((callback) => queued.push(callback));
  jest.spyOn(globalThis, 'cancelAnimationFrame').mockImplementation(() => void queued.splice(0));
});

it('loops from the first frame until unmounted', async () => {
  const { unmount } = await show();
  [1000, 1010, 1500, 10000, 10500].forEach(runFrameAt);
  expect(player.goToAndStop.mock.calls.map(([frame]) => frame)).toEqual([0, 30, 0, 30]);

  await unmount();
  expect(queued).toEqual([]);
  expect(player.destroy).toHaveBeenCalled();
});

it('shows a still frame when reduced motion is on', async () => {
  jest.mocked(useReducedMotion).mockReturnValue(true);
  await show();
  expect(queued).toEqual([]);
  expect(player.goToAndStop.mock.calls).toEqual([[225, true]]);
});

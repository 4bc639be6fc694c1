import { render, screen } from '@testing-library/react-native';

import { searchAnimations } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { LoadingAnimation } from './LoadingAnimation';

jest.mock('@ui/theme/useReducedMotion');
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));

const player = async () =>
  (await screen.findByTestId('loading')).queryAll(({ type }) => type === 'LottieView')[0];

const animation = searchAnimations.pharmacy.en.light;

it('autoplays in a loop and has an accessibility label', async () => {
  await render(<LoadingAnimation animation={animation} testId="loading" />);
  expect(screen.getByRole('progressbar', { name: 'Finding Pharmacies' })).toBeOnTheScreen();
  expect((await player()).props).toMatchObject({
    autoPlay: true,
    loop: true,
    source: await animation.load(),
  });
});

it('shows a still frame when reduced motion is on', async () => {
  jest.mocked(useReducedMotion).mockReturnValue(true);
  await render(<LoadingAnimation animation={animation} testId="loading" />);
  expect((await player()).props).toMatchObject({ autoPlay: false, progress: 225 / 540 });
});

import { render, screen } from '@testing-library/react-native';

import { searchAnimations } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { LoadingAnimation } from './LoadingAnimation';

jest.mock('@ui/theme/useReducedMotion');
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));

const player = async () =>
  (await screen.findByTestId('loading')).queryAll(({ type }) => type === 'LottieView')[0];

const animation = searchAnimations.pharmacy.en.light;

it('plays at once and without end, and says what is going on', async () => {
  await render(<LoadingAnimation animation={animation} testId="loading" />);
  expect(screen.getByRole('progressbar', { name: 'Finding Pharmacies' })).toBeOnTheScreen();
  expect((await player()).props).toMatchObject({
    autoPlay: true,
    loop: true,
    source: await animation.load(),
  });
});

it('rests on a telling frame where less motion is wanted', async () => {
  jest.mocked(useReducedMotion).mockReturnValue(true);
  await render(<LoadingAnimation animation={animation} testId="loading" />);
  expect((await player()).props).toMatchObject({ autoPlay: false, progress: 225 / 540 });
});

import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LoadingScreen } from '@ui/components/LoadingScreen';

import { lazyArea } from './lazyArea';

jest.mock('@ui/components/LoadingScreen', () => ({ LoadingScreen: jest.fn(() => null) }));

const Loaded = () => <Text>An area</Text>;

it.each([
  ['after a spinner', false],
  ['at once when it was fetched ahead', true],
])('shows an area %s', async (_, isFetchedAhead) => {
  const Area = lazyArea(async () => Loaded);
  if (isFetchedAhead) Area.preload();
  await Promise.resolve();
  jest.mocked(LoadingScreen).mockClear();
  await render(<Area />);
  expect(screen.getByText('An area')).toBeOnTheScreen();
  expect(jest.mocked(LoadingScreen).mock.calls.length > 0).toBe(!isFetchedAhead);
});

import { render, screen } from '@testing-library/react-native';

import { Shimmer } from './Shimmer';

it('translates by points, since the native driver does not support percentages', async () => {
  await render(<Shimmer gradient="linear-gradient(90deg, #fff, #000)" />);
  expect(screen.root?.props.style.transform).toEqual([{ translateX: expect.any(Number) }]);
});

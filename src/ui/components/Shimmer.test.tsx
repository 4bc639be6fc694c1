import { render, screen } from '@testing-library/react-native';

import { Shimmer } from './Shimmer';

it('moves by points, which is all that the phone can animate by itself', async () => {
  await render(<Shimmer gradient="linear-gradient(90deg, #fff, #000)" />);
  expect(screen.root?.props.style.transform).toEqual([{ translateX: expect.any(Number) }]);
});

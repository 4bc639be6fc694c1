import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LeftAlignCarouselImpl } from './LeftAlignCarousel';

const cards = ['Medical', 'Dental', 'Vision'];

const settleAt = (x: number) =>
  fireEvent(screen.getByTestId('left-align-carousel'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x } },
  });

it('tells the item on which it comes to rest', async () => {
  const onSnapToItem = jest.fn();
  const drawItem = ({ item }: { item: string }) => <Text>{item}</Text>;
  await render(
    <LeftAlignCarouselImpl data={cards} renderItem={drawItem} width={400} onSnapToItem={onSnapToItem} />,
  );
  screen.getByLabelText('Page 1 of 3');

  await settleAt(680);
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
  screen.getByLabelText('Page 3 of 3');

  await settleAt(680);
  expect(onSnapToItem).toHaveBeenCalledTimes(1);
});

it('keeps the height of its tallest card', async () => {
  await render(<LeftAlignCarouselImpl data={cards} renderItem={() => null} initialDynamicHeight={60} />);
  const carousel = screen.getByTestId('left-align-carousel');
  const heights = [];
  for (const height of [120, 80]) {
    await fireEvent(carousel, 'layout', { nativeEvent: { layout: { height } } });
    heights.push(carousel.props.contentContainerStyle.minHeight);
  }
  expect(heights).toEqual([120, 120]);
});

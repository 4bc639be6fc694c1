import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { type CarouselHandle, LeftAlignCarouselImpl } from './LeftAlignCarousel';

const cards = ['Medical', 'Dental', 'Vision'];

const expectPage = (text: string) =>
  expect(screen.getByTestId('left-align-carousel-pagination')).toHaveAccessibilityValue({ text });

const settleAt = (x: number) =>
  fireEvent(screen.getByTestId('left-align-carousel'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x } },
  });

it('reports the item it snaps to', async () => {
  const onSnapToItem = jest.fn();
  const renderCard = ({ item }: { item: string }) => <Text>{item}</Text>;
  await render(
    <LeftAlignCarouselImpl data={cards} renderItem={renderCard} width={400} onSnapToItem={onSnapToItem} />,
  );
  expectPage('Page 1 of 3');

  await settleAt(680);
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
  expectPage('Page 3 of 3');

  await settleAt(680);
  expect(onSnapToItem).toHaveBeenCalledTimes(1);
});

it('reports the item when a drag ends exactly on it', async () => {
  const onSnapToItem = jest.fn();
  await render(
    <LeftAlignCarouselImpl data={cards} renderItem={() => null} width={400} onSnapToItem={onSnapToItem} />,
  );
  for (const [from, to] of [
    [300, 340],
    [680, 680],
  ]) {
    await fireEvent(screen.getByTestId('left-align-carousel'), 'scrollEndDrag', {
      nativeEvent: { contentOffset: { x: from }, targetContentOffset: { x: to } },
    });
  }
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
});

it('clamps an out-of-range index', async () => {
  const onSnapToItem = jest.fn();
  const carousel = createRef<CarouselHandle>();
  await render(
    <LeftAlignCarouselImpl ref={carousel} data={cards} renderItem={() => null} onSnapToItem={onSnapToItem} />,
  );
  for (const index of [3, -1]) await act(async () => carousel.current?.scrollTo({ index, animated: false }));
  expect(onSnapToItem.mock.calls).toEqual([[2], [0]]);
});

it('moves to the last card when the visible one is removed', async () => {
  const onSnapToItem = jest.fn();
  const carousel = (data: string[]) => (
    <LeftAlignCarouselImpl data={data} renderItem={() => null} width={400} onSnapToItem={onSnapToItem} />
  );
  await render(carousel(cards));
  await settleAt(680);
  await screen.rerender(carousel(cards.slice(0, 2)));
  expect(onSnapToItem.mock.calls).toEqual([[2], [1]]);
});

it('keeps the height of its tallest card until its width changes', async () => {
  const carousel = (width: number) => (
    <LeftAlignCarouselImpl data={cards} renderItem={() => null} width={width} initialDynamicHeight={60} />
  );
  await render(carousel(720));
  const scroll = screen.getByTestId('left-align-carousel');
  const heights = [];
  for (const [width, height] of [
    [720, 120],
    [720, 80],
    [390, 80],
  ]) {
    await screen.rerender(carousel(width));
    await fireEvent(scroll, 'layout', { nativeEvent: { layout: { height } } });
    heights.push(scroll.props.contentContainerStyle.minHeight);
  }
  expect(heights).toEqual([120, 120, 80]);
});

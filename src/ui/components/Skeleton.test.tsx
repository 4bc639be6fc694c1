import { render, screen, userEvent } from '@testing-library/react-native';

import { Skeleton } from './Skeleton';
import { SkeletonContext } from './SkeletonContext';
import { KelvLink, KelvParagraph } from './skeletonTexts';

const hidden = { includeHiddenElements: true };

it('hides loading content from screen readers and blocks presses', async () => {
  const onPress = jest.fn();
  const content = (
    <>
      <KelvParagraph>aaaa</KelvParagraph>
      <KelvLink onPress={onPress}>Details</KelvLink>
    </>
  );
  await render(<SkeletonContext value={{ isLoading: true }}>{content}</SkeletonContext>);
  expect(screen.queryByText('aaaa')).toBeNull();
  await userEvent.press(screen.getByText('Details', hidden));
  expect(onPress).not.toHaveBeenCalled();

  await screen.rerender(content);
  screen.getByText('aaaa');
  await userEvent.press(screen.getByText('Details'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('keeps the margins of its child outside the shimmer', async () => {
  await render(
    <SkeletonContext value={{ isLoading: true }}>
      <Skeleton testID="outside">
        <KelvParagraph ml={7} mb={9} mt={3}>
          aaaa
        </KelvParagraph>
      </Skeleton>
    </SkeletonContext>,
  );
  expect(screen.getByTestId('outside')).toHaveStyle({ marginLeft: 7, marginBottom: 9 });
  const text = screen.getByText('aaaa', hidden);
  expect(text).toHaveStyle({ marginTop: 3 });
  expect(text).not.toHaveStyle({ marginBottom: 9 });
});

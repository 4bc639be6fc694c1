import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Card } from './Card';
import { CardDetailItem } from './CardDetailItem';
import { DividedList } from './DividedList';
import { ExpandableCard } from './ExpandableCard';
import { SkeletonContext } from './SkeletonContext';

it.each([
  [{ value: 0 }, 'Owed: 0'],
  [{ value: '', missingValue: 'N/A' }, 'Owed: N/A'],
  [{ value: null }, null],
])('shows %j as %s', async (item, expected) => {
  await render(<CardDetailItem label="Owed:" {...item} testID="item" />);
  if (expected) expect(screen.getByTestId('item')).toHaveTextContent(expected);
  else expect(screen.queryByTestId('item')).toBeNull();
});

it('opens and closes, and stays open without a main part', async () => {
  const card = (main?: string) => (
    <ExpandableCard
      expandButtonText="More"
      collapseButtonText="Less"
      mainContent={main ? <Text>{main}</Text> : undefined}
      innerContent={<Text>Inside</Text>}
    />
  );
  const { rerender } = await render(card('Main'));
  expect(screen.queryByText('Inside')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'More', expanded: false }));
  screen.getByText('Inside');
  await fireEvent.press(screen.getByText('Less'));
  expect(screen.queryByText('Inside')).toBeNull();

  await rerender(card());
  screen.getByText('Inside');
  expect(screen.queryByRole('button')).toBeNull();
});

it('renders separators around and between its rows', async () => {
  await render(
    <DividedList>
      <Text>One</Text>
      {null}
      <Text>Two</Text>
    </DividedList>,
  );
  const lines = screen.getByTestId('divided-list').children.map((child) => {
    const { testID = 'row' } = typeof child === 'string' ? {} : child.props;
    return testID.replace('divided-list-', '');
  });
  expect(lines).toEqual(['separator--top', 'row', 'separator', 'row', 'separator--bottom']);
});

it('renders no separators when empty', async () => {
  const note: string = '';
  await render(<DividedList>{note && <Text>{note}</Text>}</DividedList>);
  expect(screen.queryByTestId('divided-list')).toBeNull();
});

it('is not a button while its content is a skeleton', async () => {
  const card = (isLoading: boolean) => (
    <SkeletonContext value={{ isLoading }}>
      <Card onPress={jest.fn()}>
        <CardDetailItem label="Owed:" value="$12" />
      </Card>
    </SkeletonContext>
  );
  await render(card(true));
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(card(false));
  screen.getByRole('button', { name: /\$12/ });
});

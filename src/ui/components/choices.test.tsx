import { fireEvent, render, screen } from '@testing-library/react-native';

import { FormFieldSelect } from './FormFieldSelect';
import { MemberPicker } from './MemberPicker';
import { SegmentedControl } from './SegmentedControl';

const members = [
  { id: 'a', name: 'Ana Rivera', dob: '1984-02-03' },
  { id: 'b', name: 'Leo Rivera' },
];
const choose = (menu: string, event: string) =>
  fireEvent(screen.getByRole('button', { name: menu }), 'pressAction', { nativeEvent: { event } });

describe('MemberPicker', () => {
  it('keeps the selected member when its index changes', async () => {
    const onChange = jest.fn();
    const picker = (memberIndex: number) => (
      <MemberPicker members={members} memberIndex={memberIndex} onChange={onChange} />
    );
    const { rerender } = await render(picker(1));
    screen.getByText('Leo Rivera');
    await choose('Member', 'a');
    await choose('Member', 'a');
    await rerender(picker(1));

    screen.getByText('Ana Rivera');
    screen.getByText('Feb 3, 1984');
    expect(onChange.mock.calls).toEqual([['a'], ['a']]);
    const { actions } = screen.getByRole('button', { name: 'Member' }).props;
    expect(actions).toMatchObject([
      { id: 'a', title: 'Ana Rivera\nFeb 3, 1984', state: 'on' },
      { id: 'b', title: 'Leo Rivera', state: 'off' },
    ]);
  });

  it('shows the first member for an out-of-range index, and handles members loading late', async () => {
    const { rerender } = await render(<MemberPicker members={[]} onChange={jest.fn()} />);
    expect(screen.queryByTestId('member-picker')).toBeNull();
    await rerender(<MemberPicker members={members} memberIndex={-1} onChange={jest.fn()} />);
    screen.getByText('Ana Rivera');
  });
});

it('shows the placeholder for a value that is not in the list', async () => {
  const onValueChange = jest.fn();
  const items = [{ label: '5 miles', value: '5' }];
  const select = (value: string) => (
    <FormFieldSelect labelText="Distance" placeholder="Choose" {...{ items, value, onValueChange }} />
  );
  const { rerender } = await render(select('7'));
  screen.getByText('Choose');
  await choose('Distance', '5');
  expect(onValueChange.mock.calls).toEqual([['5']]);
  await rerender(select('5'));
  screen.getByText('5 miles');
});

it('reports presses only on inactive segments', async () => {
  const onValueChange = jest.fn();
  const items = ['Current', 'Past'].map((label) => ({ label, value: label }));
  await render(<SegmentedControl items={items} value="Past" onValueChange={onValueChange} />);
  await fireEvent.press(screen.getByRole('tab', { name: 'Past', selected: true }));
  await fireEvent.press(screen.getByTestId('segmented-control-item--current'));
  expect(onValueChange.mock.calls).toEqual([['Current']]);
});

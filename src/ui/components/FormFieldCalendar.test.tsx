/** @jest-environment ./jest.timeZones.js */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FormFieldCalendar } from './FormFieldCalendar';

declare const setTimeZone: (zone: string) => void;

const Field = ({ onDate }: { onDate: (date: string) => void }) => {
  const [date, setDate] = useState('');
  return (
    <FormFieldCalendar
      labelText="Effective date"
      fromDate="2024-05-10"
      toDate="2024-06-20"
      date={date}
      setDate={(next) => {
        setDate(next);
        onDate(next);
      }}
    />
  );
};

describe.each(['Pacific/Kiritimati', 'UTC', 'America/Los_Angeles'])('in %s', (zone) => {
  beforeEach(() => setTimeZone(zone));

  it('offers the date range from the server, with the first day selected', async () => {
    const onDate = jest.fn();
    await render(<Field onDate={onDate} />);
    await fireEvent.press(screen.getByTestId('calendar-field'));

    expect(onDate.mock.calls).toEqual([['2024-05-10 00:00']]);
    expect(screen.getByLabelText('Friday, May 10th, 2024')).toBeSelected();
    expect(screen.getByLabelText('Thursday, May 9th, 2024')).toBeDisabled();

    await fireEvent.press(screen.getByLabelText('June 2024'));
    expect(screen.getByLabelText('Friday, June 21st, 2024')).toBeDisabled();
    await fireEvent.press(screen.getByLabelText('Thursday, June 20th, 2024'));
    expect(onDate).toHaveBeenLastCalledWith('2024-06-20 00:00');
    expect(screen.queryByLabelText('June 2024')).toBeNull();
  });
});

it('discards an out-of-range day when the calendar is closed', async () => {
  const onDate = jest.fn();
  await render(<Field onDate={onDate} />);
  await fireEvent.press(screen.getByTestId('calendar-field'));
  await fireEvent.press(screen.getByLabelText('April 2024'));
  expect(onDate).toHaveBeenLastCalledWith('2024-04-10 00:00');

  await fireEvent(screen.getByLabelText('Effective date'), 'accessibilityEscape');
  expect(onDate).toHaveBeenLastCalledWith('');
});

it.each([
  [null, '2024-06-20'],
  ['2024-06-20', '2024-05-10'],
])('is disabled when the server allows no day: %s to %s', async (fromDate, toDate) => {
  await render(<FormFieldCalendar date="" setDate={jest.fn()} fromDate={fromDate} toDate={toDate} />);
  expect(screen.getByTestId('calendar-field')).toBeDisabled();
});

/** @jest-environment <rootDir>/jest.timeZones.js */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { DatePickerModule } from '@platform/datePicker';

import { CustomDateRange } from './CustomDateRange.android';

jest.mock('@platform/datePicker', () => ({ DatePickerModule: { showDateRangePicker: jest.fn() } }));

declare const setTimeZone: (zone: string) => void;

const showDialog = jest.mocked(DatePickerModule.showDateRangePicker);
const onRangeChange = jest.fn();
const pressRow = () => fireEvent.press(screen.getByRole('radio', { name: /Custom date range/ }));

const Row = ({ isCustom = false }) => {
  const [checked, setChecked] = useState(isCustom);
  return (
    <CustomDateRange
      checked={checked}
      onCheck={() => setChecked(true)}
      range={[]}
      onRangeChange={onRangeChange}
      defaultRange={[]}
      earliest="2026-05-01"
      latest="2026-05-03"
    />
  );
};

it.each(['Pacific/Kiritimati', 'UTC', 'America/Los_Angeles'])('keeps the dates in %s', async (zone) => {
  setTimeZone(zone);
  const [start, middle, end] = [1, 2, 3].map((day) => Date.UTC(2026, 4, day));
  showDialog.mockResolvedValue({ startDate: start, endDate: middle });
  await render(<Row />);
  await pressRow();
  expect(showDialog.mock.lastCall).toEqual([
    { calendarConstraints: { start, end, selectableDays: [start, middle, end] } },
  ]);
  await waitFor(() => expect(onRangeChange.mock.lastCall).toEqual([['2026-05-01', '2026-05-02']]));
});

it('opens the dialog on every press and keeps the range when nothing is picked', async () => {
  jest.clearAllMocks();
  const logError = jest.spyOn(AppMonitoringUtils, 'logError').mockImplementation();
  await render(<Row />);
  expect(showDialog).not.toHaveBeenCalled();

  showDialog.mockResolvedValueOnce({ startDate: 0 }).mockRejectedValueOnce(new Error('No activity'));
  await pressRow();
  await pressRow();
  await waitFor(() => expect(logError.mock.calls).toEqual([['Error: No activity', -1]]));
  expect(showDialog).toHaveBeenCalledTimes(2);
  expect(onRangeChange).not.toHaveBeenCalled();
});

it('opens the dialog immediately when the range is already custom', async () => {
  jest.clearAllMocks();
  await render(<Row isCustom />);
  expect(showDialog).toHaveBeenCalledTimes(1);
});

/** @jest-environment ./jest.timeZones.js */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { AppMonitoringUtils } from '@core/analytics/monitoring';

import { FormFieldCalendar } from './FormFieldCalendar';

jest.mock('./calendar/useDatePicker', () => jest.requireActual('./calendar/useDatePicker.android'));
jest.mock('@platform/datePicker', () => jest.requireActual('@platform/datePicker/index.android'));
jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));

declare const setTimeZone: (zone: string) => void;

const open = jest.mocked(DateTimePickerAndroid.open);

const openDialog = async (setDate: (date: string) => void) => {
  await render(
    <FormFieldCalendar date="2024-06-01 00:00" setDate={setDate} fromDate="2024-05-10" toDate="2024-06-20" />,
  );
  await fireEvent.press(screen.getByTestId('calendar-field'));
  return open.mock.lastCall![0];
};

it.each(['Pacific/Kiritimati', 'UTC', 'America/Los_Angeles'])('does not shift dates in %s', async (zone) => {
  setTimeZone(zone);
  const setDate = jest.fn();
  const dialog = await openDialog(setDate);
  const days = [dialog.value, dialog.minimumDate, dialog.maximumDate].map((day) => day?.toDateString());
  expect(days).toEqual(['Fri May 10 2024', 'Fri May 10 2024', 'Thu Jun 20 2024']);

  dialog.onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, new Date(2024, 5, 3, 23, 30));
  await waitFor(() => expect(setDate.mock.calls).toEqual([['2024-06-03 00:00']]));
});

it('keeps the date when the dialog is dismissed or fails', async () => {
  const setDate = jest.fn();
  const logError = jest.spyOn(AppMonitoringUtils, 'logError').mockImplementation();
  (await openDialog(setDate)).onDismiss?.();
  await fireEvent.press(screen.getByTestId('calendar-field'));
  open.mock.lastCall![0].onError?.(new Error('No activity'));

  await waitFor(() => expect(logError.mock.calls).toEqual([['Error: No activity', -1]]));
  expect(setDate).not.toHaveBeenCalled();
});

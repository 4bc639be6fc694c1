/*
 * Edits a custom range through two headers that share one calendar. The parent owns both the range
 * and the active end: pressing a header reports which end to edit, and picking a day reports a
 * whole new range built by `getCustomRange`. The new props then decide what the calendar shows.
 */
import { parseISO } from 'date-fns/parseISO';
import { useTranslation } from 'react-i18next';

import {
  CALENDAR_PICKER_DATE_FORMAT,
  formatDateFromFormatToFormat,
  SHORT_DATE_FORMAT,
} from '@core/utils/dates';
import { CalendarPicker } from '@ui/components/CalendarPicker';

import { getCustomRange } from '../dateRanges';
import { type CalendarPickerType, calendarPickerTypeMap } from '../model';

import { CalendarPickerHeader } from './CalendarPickerHeader';

/** All dates are in `SHORT_DATE_FORMAT`. */
interface DateRangeContainerProps {
  /**
   * Start date first, then end date; both must be present, because the active one is converted for
   * the calendar.
   */
  range: readonly string[];
  onRangeChange: (range: string[]) => void;
  earliest: string;
  latest: string;
  customCalendarDisplayed: CalendarPickerType;
  setCustomCalendarDisplayed: (calendar: CalendarPickerType) => void;
}

/** The start and end dates of a custom range, with the calendar for the active one. */
export const DateRangeContainer = ({
  range,
  onRangeChange,
  earliest,
  latest,
  customCalendarDisplayed: calendar,
  setCustomCalendarDisplayed,
}: DateRangeContainerProps) => {
  const { t, i18n } = useTranslation();
  const [from, to] = range;
  const { FROM, TO } = calendarPickerTypeMap;
  const isFrom = calendar === FROM;
  const header = (end: CalendarPickerType, label: string, day: string) => (
    <CalendarPickerHeader
      label={label}
      value={day}
      isOpen={calendar === end}
      onPress={() => setCustomCalendarDisplayed(end)}
    />
  );
  // The end date can't be set before the start, but the start may go past the end, up to `latest`.
  // With 2025-02-01 to 2025-03-01, picking 2025-03-05 as the start makes both dates 2025-03-05.
  return (
    <>
      {header(FROM, t('components.dateRange.from'), from)}
      {header(TO, t('components.dateRange.to'), to)}
      <CalendarPicker
        value={formatDateFromFormatToFormat(isFrom ? from : to, {
          fromFormat: SHORT_DATE_FORMAT,
          toFormat: CALENDAR_PICKER_DATE_FORMAT,
        })}
        setValue={(picked) => onRangeChange(getCustomRange(range, calendar, picked, { earliest, latest }))}
        minimumDate={parseISO(isFrom ? earliest : from)}
        maximumDate={parseISO(latest)}
        locale={i18n.language}
      />
    </>
  );
};

import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import { onCalendarMonthArrowPress } from '@core/utils/calendarMonth';
import { CALENDAR_PICKER_DATE_FORMAT, CALENDAR_PICKER_MONTH_FORMAT } from '@core/utils/dates';
import { Column, type BoxProps } from '@ui/primitives/Box';

import { CalendarGrid } from './calendar/CalendarGrid';
import { MonthHeader } from './calendar/MonthHeader';
import { calendarLocale } from './calendar/calendarLocale';

interface CalendarPickerProps {
  /** The selected day in `CALENDAR_PICKER_DATE_FORMAT`, or the empty text. */
  value: string;
  /** Gets a pressed day, and the day to which a month arrow moves. */
  setValue: (value: string) => void;
  /** Called after a pressed day has been stored. */
  onValueChange?: () => void;
  /** First and last day that can be pressed. The arrows lead past them; `setValue` may hold them back. */
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
  monthYearFormat?: string;
  containerProps?: Pick<
    BoxProps,
    | 'pt'
    | 'px'
    | 'mb'
    | 'mx'
    | 'borderRadius'
    | 'borderBottomColor'
    | 'borderBottomWidth'
    | 'backgroundColor'
    | 'maxHeight'
  >;
}

/** A month on the screen from which a day is chosen. */
export const CalendarPicker = ({
  value,
  setValue,
  onValueChange,
  minimumDate,
  maximumDate,
  locale,
  monthYearFormat = CALENDAR_PICKER_MONTH_FORMAT,
  containerProps,
}: CalendarPickerProps) => {
  const day = parse(value, CALENDAR_PICKER_DATE_FORMAT, new Date());
  const month = isValid(day) ? day : new Date();
  return (
    <Column
      pt={4}
      px={16}
      mb={18}
      borderBottomColor="$tabBarBackground"
      borderBottomWidth={1}
      backgroundColor="$cardBackground"
      overflow="hidden"
      {...containerProps}
    >
      <MonthHeader
        title={isValid(day) ? format(day, monthYearFormat, { locale: calendarLocale(locale) }) : ''}
        month={month}
        locale={locale}
        onMove={(direction) => {
          const moved = onCalendarMonthArrowPress(value, direction);
          if (moved) setValue(moved);
        }}
      />
      <CalendarGrid
        month={month}
        selected={isValid(day) ? [day] : []}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        locale={locale}
        onPressDay={(pressed) => {
          setValue(format(pressed, CALENDAR_PICKER_DATE_FORMAT));
          onValueChange?.();
        }}
      />
    </Column>
  );
};

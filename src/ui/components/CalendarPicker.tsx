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
  /** The selected day in `CALENDAR_PICKER_DATE_FORMAT`, or an empty string. */
  value: string;
  /** Called with the pressed day, or with the day a month arrow moves to. */
  setValue: (value: string) => void;
  /** Called after a pressed day has been stored. */
  onValueChange?: () => void;
  /** First and last selectable day. The month arrows can go past them unless `setValue` prevents it. */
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

/** An inline month calendar for picking a day. */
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

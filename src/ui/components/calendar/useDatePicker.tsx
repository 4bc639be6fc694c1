import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { CALENDAR_PICKER_DATE_FORMAT, isDateInRange, LONG_MONTH_FORMAT } from '@core/utils/dates';
import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';

import { CalendarPicker } from '../CalendarPicker';

import type { DatePickerState, DateFieldOptions } from './dateField';

/** Picks a date from a calendar in a modal. */
export const useDatePicker = ({ date, setDate, first, last, label }: DateFieldOptions): DatePickerState => {
  const { i18n } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    if (!date && first) setDate(format(first, CALENDAR_PICKER_DATE_FORMAT));
    setIsOpen(true);
  };

  /** The month arrows can move the date out of range; clear it in that case. */
  const close = () => {
    const day = startOfDay(parse(date, CALENDAR_PICKER_DATE_FORMAT, new Date()));
    if (!first || !last || !isDateInRange(day, first, last)) setDate('');
    setIsOpen(false);
  };

  const calendar = (
    <Overlay isVisible={isOpen} onClose={close} closesOnOutsidePress aria-label={label}>
      <OverlayCard width={560} borderRadius={20}>
        <CalendarPicker
          containerProps={{ px: 0, mb: 0, borderBottomWidth: 0 }}
          monthYearFormat={LONG_MONTH_FORMAT}
          value={date}
          setValue={setDate}
          onValueChange={() => setIsOpen(false)}
          locale={i18n.language}
          minimumDate={first}
          maximumDate={last}
        />
      </OverlayCard>
    </Overlay>
  );
  return { open, isOpen, calendar };
};

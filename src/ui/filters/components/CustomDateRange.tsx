import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { type CalendarPickerType, calendarPickerTypeMap } from '../model';

import { DateRangeContainer } from './DateRangeContainer';
import { FilterOverviewCheckmark } from './FilterOverviewCheckmark';
import { type CustomDateRangeProps, customRowId } from './customRangeRow';

/** A range of the member's own, chosen on two calendars under the row. Each press of the row begins anew. */
export const CustomDateRange = ({
  checked,
  onCheck,
  range,
  onRangeChange,
  defaultRange,
  ...limits
}: CustomDateRangeProps) => {
  const { t } = useTranslation();
  const [calendar, setCalendar] = useState<CalendarPickerType>(calendarPickerTypeMap.FROM);
  const begin = () => {
    onCheck();
    setCalendar(calendarPickerTypeMap.FROM);
    onRangeChange(defaultRange);
  };
  return (
    <>
      <FilterOverviewCheckmark
        checkboxId={customRowId}
        label={t('components.filterDateRangeScreen.customDateRangeCheckboxLabel')}
        checked={checked}
        onCheckedChange={begin}
      />
      {/* The sign-out empties the filters while the screen still stands. */}
      {checked && range.length === 2 && (
        <DateRangeContainer
          {...limits}
          range={range}
          onRangeChange={onRangeChange}
          customCalendarDisplayed={calendar}
          setCustomCalendarDisplayed={setCalendar}
        />
      )}
    </>
  );
};

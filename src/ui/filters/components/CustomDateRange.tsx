import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { type CalendarPickerType, calendarPickerTypeMap } from '../model';

import { DateRangeContainer } from './DateRangeContainer';
import { FilterOverviewCheckmark } from './FilterOverviewCheckmark';
import { type CustomDateRangeProps, customRowId } from './customRangeRow';

/** Custom date range, picked on two calendars below the row. Pressing the row resets the range. */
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
      {/* Signing out clears the filters while the screen is still mounted. */}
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

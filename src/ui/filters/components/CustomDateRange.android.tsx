/*
 * Shows the custom range row and leaves the picking to a native dialog. Pressing the unchecked row
 * only calls `onCheck`; the dialog then opens from the effect once `checked` is true. Further
 * presses call `openDialog` directly, and the result leaves through `onRangeChange` as two short
 * date strings.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { formattedDateRange, getUTCDatesInRange, SHORT_DATE_FORMAT } from '@core/utils/dates';
import { DatePickerModule } from '@platform/datePicker';
import { localDay, utcDay } from '@platform/datePicker/utcDays';

import { FilterOverviewCheckmark } from './FilterOverviewCheckmark';
import { type CustomDateRangeProps, customRowId } from './customRangeRow';

/** Custom date range, picked in a native dialog that opens on every press of the row. */
export const CustomDateRange = ({
  checked,
  onCheck,
  range: [from, to],
  onRangeChange,
  earliest,
  latest,
}: CustomDateRangeProps) => {
  const { t } = useTranslation();

  const openDialog = async () => {
    // `parseISO` reads a date without a time as local midnight, hence the conversion with `utcDay`
    // before the limits go to the picker.
    const [start, end] = [earliest, latest].map((day) => utcDay(parseISO(day)));
    try {
      const { startDate, endDate } = await DatePickerModule.showDateRangePicker({
        calendarConstraints: {
          start,
          end,
          selectableDays: getUTCDatesInRange(new Date(start), new Date(end)),
        },
      });
      // Without both dates there is no new range to report, so the current one stays.
      if (startDate === undefined || endDate === undefined) return;
      onRangeChange([startDate, endDate].map((day) => format(localDay(day), SHORT_DATE_FORMAT)));
    } catch (error) {
      AppMonitoringUtils.logError(String(error), -1);
    }
  };
  // The effect event sees the latest limits and callbacks, so the effect can depend on `checked`
  // alone and a new range doesn't reopen the dialog.
  const openWhenChecked = useEffectEvent(() => void openDialog());
  useEffect(() => {
    if (checked) openWhenChecked();
  }, [checked]);

  return (
    <FilterOverviewCheckmark
      checkboxId={customRowId}
      label={t('components.filterDateRangeScreen.customDateRangeCheckboxLabel')}
      // Show the range here, since the dialog closes once the dates are picked.
      detail={checked ? formattedDateRange(from, to) : undefined}
      checked={checked}
      onCheckedChange={checked ? () => void openDialog() : onCheck}
    />
  );
};

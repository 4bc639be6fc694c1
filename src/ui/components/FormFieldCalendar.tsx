import { useId, useMemo } from 'react';
import { View } from 'react-native';

import { CALENDAR_PICKER_DATE_FORMAT, formatDateFromFormat, parseDay } from '@core/utils/dates';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { FormFieldLabel } from './FormFieldLabel';
import { useDatePicker } from './calendar/useDatePicker';
import { FieldError } from './field/FieldError';
import { errorDescription } from './field/errorProps';

interface FormFieldCalendarProps {
  /** The selected day, e.g. "2030-05-10 00:00" (`CALENDAR_PICKER_DATE_FORMAT`), or an empty string. */
  date: string;
  setDate: (date: string) => void;
  /** First and last selectable day, e.g. "2030-05-10". The field is disabled if the range is empty. */
  fromDate: string | null | undefined;
  toDate: string | null | undefined;
  placeholder?: string;
  labelText?: string;
  disabled?: boolean;
  /** Shown below the field; also enables the error state. */
  errorMessage?: string;
}

/** A date field. Uses the native date picker on Android and a calendar on other platforms. */
export const FormFieldCalendar = ({
  date,
  setDate,
  fromDate,
  toDate,
  placeholder,
  labelText,
  disabled = false,
  errorMessage,
}: FormFieldCalendarProps) => {
  const errorId = `${useId()}-error`;
  const first = useMemo(() => parseDay(fromDate), [fromDate]);
  const last = useMemo(() => parseDay(toDate), [toDate]);
  // False for an invalid date too.
  const hasDays = first <= last;
  const isDisabled = disabled || !hasDays;
  const label = labelText ?? placeholder;
  const { open, isOpen, calendar } = useDatePicker({ date, setDate, first, last, label });
  const text = date ? formatDateFromFormat(date, CALENDAR_PICKER_DATE_FORMAT) : placeholder;
  return (
    <View>
      {labelText && <FormFieldLabel labelText={labelText} />}
      <Pressable
        testID="calendar-field"
        aria-label={[labelText, text].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        {...errorDescription(errorMessage, errorId)}
        disabled={isDisabled}
        onPress={open}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={44}
        p={8}
        bg="$cardBackground"
        borderRadius={8}
        borderWidth={1}
        borderColor={errorMessage ? '$colorError' : isDisabled ? '$buttonColorDisabled' : '$color.gray4'}
      >
        <Paragraph flexShrink={1} color={date ? '$color' : '$color.gray4'}>
          {text}
        </Paragraph>
        {!isDisabled && <ChevronIcon direction={isOpen ? 'up' : 'down'} strokeWidth={1} />}
      </Pressable>
      <FieldError id={errorId} message={errorMessage} />
      {calendar}
    </View>
  );
};

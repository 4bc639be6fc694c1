import { useId, useMemo } from 'react';
import { View } from 'react-native';

import { CALENDAR_PICKER_DATE_FORMAT, formatDateFromFormat } from '@core/utils/dates';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { FormFieldLabel } from './FormFieldLabel';
import { namedDay } from './calendar/namedDay';
import { useDateChoice } from './calendar/useDateChoice';
import { FieldError } from './field/FieldError';
import { errorDescription } from './field/errorProps';

interface FormFieldCalendarProps {
  /** The chosen day, such as "2030-05-10 00:00" (`CALENDAR_PICKER_DATE_FORMAT`), or the empty text. */
  date: string;
  setDate: (date: string) => void;
  /** First and last day that may be chosen, such as "2030-05-10". Without a day between them the field is disabled. */
  fromDate: string | null | undefined;
  toDate: string | null | undefined;
  placeholder?: string;
  labelText?: string;
  disabled?: boolean;
  /** Puts the field into its error state and stands below it. */
  errorMessage?: string;
}

/** A field whose day is chosen in the phone's date dialog on Android and in a calendar elsewhere. */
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
  const first = useMemo(() => namedDay(fromDate), [fromDate]);
  const last = useMemo(() => namedDay(toDate), [toDate]);
  const isOff = disabled || !first || !last || first > last;
  const label = labelText ?? placeholder;
  const { open, isOpen, calendar } = useDateChoice({ date, setDate, first, last, label });
  const text = date ? formatDateFromFormat(date, CALENDAR_PICKER_DATE_FORMAT) : placeholder;
  return (
    <View>
      {labelText && <FormFieldLabel labelText={labelText} />}
      <Pressable
        testID="calendar-field"
        aria-label={[labelText, text].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        {...errorDescription(errorMessage, errorId)}
        disabled={isOff}
        onPress={open}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={44}
        p={8}
        bg="$cardBackground"
        borderRadius={8}
        borderWidth={1}
        borderColor={errorMessage ? '$colorError' : isOff ? '$buttonColorDisabled' : '$color.gray4'}
      >
        <Paragraph flexShrink={1} color={date ? '$color' : '$color.gray4'}>
          {text}
        </Paragraph>
        {!isOff && <ChevronIcon direction={isOpen ? 'up' : 'down'} strokeWidth={1} />}
      </Pressable>
      <FieldError id={errorId} message={errorMessage} />
      {calendar}
    </View>
  );
};

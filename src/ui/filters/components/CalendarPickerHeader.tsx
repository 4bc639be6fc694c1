import { formattedDate } from '@core/utils/dates';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface CalendarPickerHeaderProps {
  label: string;
  /** In `SHORT_DATE_FORMAT`. */
  value: string;
  /** Whether this date's calendar is the one shown below the headers. */
  isOpen: boolean;
  onPress: () => void;
}

/** Start or end date of a custom range; pressing the date shows its calendar. */
export const CalendarPickerHeader = ({ label, value, isOpen, onPress }: CalendarPickerHeaderProps) => {
  const day = formattedDate(value);
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      gap="$3"
      px={24}
      py={4}
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <Paragraph>{label}</Paragraph>
      <Pressable
        testID="CalendarPickerHeader-label-onPress"
        aria-label={`${label} ${day}`}
        aria-expanded={isOpen}
        onPress={onPress}
        minHeight={44}
        justifyContent="center"
      >
        <Paragraph color="$buttonColor" fontWeight={isOpen ? '700' : '400'}>
          {day}
        </Paragraph>
      </Pressable>
    </Row>
  );
};

import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { Pressable, Text, View } from 'react-native';

import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { calendarLocale } from './calendarLocale';
import { selectedItemColor, stylesDark, stylesLight } from './calendarStyles';
import { dayKeys } from './dayKeys';

interface CalendarGridProps {
  /** Any day of the month that is shown. */
  month: Date;
  /** The selected day, or the start and end of the selected range. */
  selected: readonly Date[];
  onPressDay: (day: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
}

const week = [0, 1, 2, 3, 4, 5, 6];
const weeks = [0, 1, 2, 3, 4, 5];

/** Six-week grid, padded with days from the adjacent months. */
export const CalendarGrid = ({
  month,
  selected,
  onPressDay,
  minimumDate,
  maximumDate,
  locale: language,
}: CalendarGridProps) => {
  const styles = useIsDarkMode() ? stylesDark : stylesLight;
  const locale = calendarLocale(language);
  const first = startOfWeek(startOfMonth(month), { weekStartsOn: 0 });
  const earliest = minimumDate && startOfDay(minimumDate);
  const tabStop = selected.find((day) => isSameMonth(day, month)) ?? startOfMonth(month);

  const renderDay = (day: Date) => {
    const isSelected = selected.some((end) => isSameDay(day, end));
    const isBetween = selected.length === 2 && day > selected[0] && day < selected[1];
    const isToday = isSameDay(day, new Date());
    const isOutOfRange = (earliest && day < earliest) || (maximumDate && day > maximumDate) || false;
    return (
      <Pressable
        key={day.getTime()}
        disabled={isOutOfRange}
        aria-label={format(day, 'PPPP', { locale })}
        aria-selected={isSelected || isBetween}
        aria-current={isToday ? 'date' : undefined}
        onPress={() => onPressDay(day)}
        style={[
          styles.dayContainerStyle,
          isToday && styles.todayContainerStyle,
          (isSelected || isBetween) && { backgroundColor: selectedItemColor },
          isSelected && { borderRadius: 22 },
          (isOutOfRange || !isSameMonth(day, month)) && { opacity: 0.3 },
        ]}
        {...dayKeys(isSameDay(day, tabStop))}
      >
        <Text
          maxFontSizeMultiplier={1.5}
          style={[
            styles.calendarTextStyle,
            isToday && styles.todayTextStyle,
            isSelected && styles.selectedTextStyle,
          ]}
        >
          {day.getDate()}
        </Text>
      </Pressable>
    );
  };

  return (
    <View role="grid" aria-label={format(month, 'LLLL yyyy', { locale })} style={styles.monthContainerStyle}>
      <View role="row" style={styles.weekDaysContainerStyle}>
        {week.map((position) => {
          const day = addDays(first, position);
          return (
            <View
              key={position}
              role="columnheader"
              aria-label={format(day, 'EEEE', { locale })}
              style={styles.dayContainerStyle}
            >
              <Text maxFontSizeMultiplier={1.2} style={styles.weekDaysTextStyle}>
                {format(day, 'EEE', { locale })}
              </Text>
            </View>
          );
        })}
      </View>
      {weeks.map((row) => (
        <View key={row} role="row" style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
          {week.map((position) => renderDay(addDays(first, row * 7 + position)))}
        </View>
      ))}
    </View>
  );
};

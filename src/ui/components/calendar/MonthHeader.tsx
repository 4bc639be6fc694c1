import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { calendarLocale } from './calendarLocale';

interface MonthHeaderProps {
  title: string;
  month: Date;
  onMove: (direction: 'left' | 'right') => void;
  locale?: string;
}

/** Month name with previous/next arrows, each labeled with its target month. */
export const MonthHeader = ({ title, month, onMove, locale }: MonthHeaderProps) => (
  <Row alignItems="center" justifyContent="space-between" pl={12}>
    <Paragraph
      aria-live="polite"
      fontSize={17}
      lineHeight={22}
      fontWeight="700"
      color="$color"
      textTransform="capitalize"
      flexShrink={1}
    >
      {title}
    </Paragraph>
    <Row>
      {(['left', 'right'] as const).map((direction) => (
        <Pressable
          key={direction}
          aria-label={format(addMonths(month, direction === 'left' ? -1 : 1), 'LLLL yyyy', {
            locale: calendarLocale(locale),
          })}
          width={44}
          height={44}
          alignItems="center"
          justifyContent="center"
          onPress={() => onMove(direction)}
        >
          <ChevronIcon direction={direction} size={26} color="$color.secondaryBlue6" />
        </Pressable>
      ))}
    </Row>
  </Row>
);

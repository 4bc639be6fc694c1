import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { LONG_MONTH_FORMAT } from '@core/utils/dates';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { Button } from '../Button';
import { IconButton } from '../IconButton';

import { CalendarGrid } from './CalendarGrid';
import { MonthHeader } from './MonthHeader';

interface DateRangeDialogProps {
  first: Date;
  last: Date;
  onChoose: (start: Date, end: Date) => void;
  onClose: () => void;
}

/** The second press completes the range, or starts a new one if it is before the start date. */
const extend = (range: readonly Date[], day: Date): readonly Date[] =>
  range.length === 1 && day >= range[0] ? [range[0], day] : [day];

/** Date range picker dialog. */
export const DateRangeDialog = ({ first, last, onChoose, onClose }: DateRangeDialogProps) => {
  const { t } = useTranslation();
  const [month, setMonth] = useState(last);
  const [range, setRange] = useState<readonly Date[]>([]);
  const [start, end] = range;
  const title = t('controls.dateRange');

  return (
    <Overlay isVisible onClose={onClose} closesOnOutsidePress aria-label={title}>
      <OverlayCard width={560} borderRadius={20}>
        <Row
          alignItems="center"
          justifyContent="space-between"
          borderBottomWidth={1}
          borderColor="$cardBorderColor"
        >
          <IconButton
            variant="tertiary"
            aria-label={t('controls.close')}
            icon={<CloseIcon />}
            onPress={onClose}
          />
          <Paragraph aria-live="polite" flexShrink={1} textAlign="center">
            {start ? `${format(start, 'PP')} – ${end ? format(end, 'PP') : ''}` : title}
          </Paragraph>
          <Button
            variant="tertiary"
            buttonText={t('global.done')}
            disabled={!end}
            onPress={() => onChoose(start, end)}
          />
        </Row>
        <MonthHeader
          title={format(month, LONG_MONTH_FORMAT)}
          month={month}
          onMove={(direction) => setMonth(addMonths(month, direction === 'right' ? 1 : -1))}
        />
        <CalendarGrid
          month={month}
          selected={range}
          minimumDate={first}
          maximumDate={last}
          onPressDay={(day) => setRange(extend(range, day))}
        />
      </OverlayCard>
    </Overlay>
  );
};

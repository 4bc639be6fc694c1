import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { getLocaleDayOfWeek } from '@core/utils/dates';
import { DetailIconRow } from '@ui/components/DetailIconRow';
import { IconButton } from '@ui/components/IconButton';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { ClockIcon } from '@ui/icons/ClockIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { DailyHours, UIPharmacyLocation } from '../../core/types/pharmacies';

import { hoursRange, isTodayUnknown } from './openingHours';

interface HoursLineProps {
  label: string;
  value?: string;
  isHighlighted?: boolean;
}

function HoursLine({ label, value, isHighlighted }: HoursLineProps) {
  const text = { fontSize: 15, lineHeight: 22, fontWeight: isHighlighted ? '700' : '400' } as const;
  return (
    <Row flexWrap="wrap" flexShrink={1}>
      <Paragraph {...text} minWidth={value ? 110 : undefined} flexShrink={1}>
        {label}
      </Paragraph>
      {value ? <Paragraph {...text}>{value}</Paragraph> : null}
    </Row>
  );
}

/** Today's opening hours, expandable to the whole week. */
export function PharmacyHours({ location }: { location: UIPharmacyLocation }) {
  const { dailyHours, todaysHours } = location;
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);

  const describe = (hours: DailyHours) => {
    if (hours.open24Hours) return t('components.pharmacyDetailContent.open24Hours');
    return hoursRange(hours) ?? (hours.open ? undefined : t('components.pharmacyLocationCard.closed'));
  };
  const isOpenToday = todaysHours && (todaysHours.open || todaysHours.open24Hours || hoursRange(todaysHours));
  const today = () => {
    if (isTodayUnknown(location)) {
      return <HoursLine label={t('components.pharmacyDetailContent.button.weeklyHours')} />;
    }
    return isOpenToday ? (
      <HoursLine label={t('components.pharmacyDetailContent.openToday')} value={describe(todaysHours)} />
    ) : (
      <HoursLine label={t('components.pharmacyDetailContent.closedToday')} />
    );
  };

  return (
    <DetailIconRow icon={<ClockIcon />}>
      {dailyHours.length === 0 ? (
        <HoursLine label={t('components.pharmacyDetailContent.hoursNotAvailable')} />
      ) : (
        <Row justifyContent="space-between">
          {today()}
          <IconButton
            variant="tertiary"
            testID="pharmacy-hours-toggle"
            aria-label={t('components.pharmacyDetailContent.button.weeklyHours')}
            aria-expanded={isExpanded}
            width={44}
            height={44}
            my={-11}
            mr={-10}
            icon={<ChevronIcon direction={isExpanded ? 'up' : 'down'} />}
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </Row>
      )}
      {isExpanded ? (
        <Column mt={16} gap={6}>
          {dailyHours.map((hours, index) => (
            <HoursLine
              key={index}
              label={getLocaleDayOfWeek(hours.dayOfWeek)}
              value={describe(hours)}
              isHighlighted={hours.isCurrentDay}
            />
          ))}
          <Paragraph size="$2" mt={6}>{`(${t('components.pharmacyDetailContent.timeLocal')})`}</Paragraph>
        </Column>
      ) : null}
    </DetailIconRow>
  );
}

import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { numberFormat } from '@core/utils/numbers';
import { Card, type CardProps } from '@ui/components/Card';
import { useReadableRed } from '@ui/components/DialogButtons';
import { Column, Row, type BoxProps } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import type { UIPharmacyLocation } from '../../core/types/pharmacies';

import { hoursRange, isTodayUnknown } from './openingHours';

interface OpenStatusProps {
  hasHours?: boolean;
  isOpen24Hours?: boolean;
  /** Null if unknown. */
  isOpenNow?: boolean | null;
  /** Today's hours. */
  openStatusDescription?: string;
}

export interface PharmacyLocationCardProps extends OpenStatusProps, Omit<CardProps, 'children'> {
  name?: string;
  /** A small line above the name. */
  titleDescription?: string;
  distanceInMiles?: number;
  street?: string;
  /** Shows the whole name and address instead of one line of each. */
  wrapsText?: boolean;
  /** Rendered at the end of the status line. */
  additionalOpenStatusLineContent?: ReactNode;
  rightContent?: ReactNode;
  rightContentContainerProps?: BoxProps;
}

/**
 * Neither the spaces nor the hyphen end a line, so that a narrow card moves the hours to the next line as a whole. Large
 * text may need a line for each time.
 */
const unbroken = (hours: string, isTextLarge: boolean) =>
  hours.replace(/ /g, '\u00a0').replace('-\u00a0', isTextLarge ? '- ' : '-\u2060\u00a0');

function OpenStatus({ hasHours, isOpen24Hours, isOpenNow, openStatusDescription }: OpenStatusProps) {
  const { t } = useTranslation();
  const red = useReadableRed();
  const { isTextLarge } = useActiveTheme();
  if (!hasHours) {
    return <Span fontStyle="italic">{t('components.pharmacyLocationCard.hoursNotAvailable')}</Span>;
  }
  if (isOpen24Hours) {
    return <Span color="$iconCheckedCircleColor">{t('components.pharmacyLocationCard.openAllDay')}</Span>;
  }
  if (isOpenNow === null) return null;
  if (!isOpenNow) return <Span color={red}>{t('components.pharmacyLocationCard.closed')}</Span>;
  return (
    <>
      <Span color="$iconCheckedCircleColor">{t('components.pharmacyLocationCard.open')}</Span>
      {/* Without an element of its own, React couldn't remove the text after the browser has translated the page. */}
      {openStatusDescription ? <Span>{`  •  ${unbroken(openStatusDescription, isTextLarge)}`}</Span> : null}
    </>
  );
}

export function PharmacyLocationCard({
  name,
  titleDescription,
  distanceInMiles,
  street = '',
  hasHours,
  isOpen24Hours,
  isOpenNow,
  openStatusDescription,
  wrapsText = false,
  additionalOpenStatusLineContent,
  rightContent,
  rightContentContainerProps,
  testID = 'pharmacy-location-card',
  ...card
}: PharmacyLocationCardProps) {
  const { t } = useTranslation();
  const numberOfLines = wrapsText ? undefined : 1;
  const distance = distanceInMiles
    ? t('components.pharmacyLocationCard.distance', {
        distance: numberFormat(distanceInMiles, { maximumFractionDigits: 1 }),
      })
    : undefined;

  return (
    <Card {...card} testID={testID}>
      <Row>
        <Column flex={1} gap={2}>
          {titleDescription ? (
            <Paragraph size="$2" numberOfLines={1}>
              {titleDescription}
            </Paragraph>
          ) : null}
          <Paragraph fontWeight="700" numberOfLines={numberOfLines}>
            {name}
          </Paragraph>
          <Paragraph fontSize={15} lineHeight={20} numberOfLines={numberOfLines}>
            {distance ? `${distance} • ${street}` : street}
          </Paragraph>
          <Row alignItems="center" justifyContent="space-between" gap={8}>
            <Paragraph size="$3" flexShrink={1}>
              <OpenStatus {...{ hasHours, isOpen24Hours, isOpenNow, openStatusDescription }} />
            </Paragraph>
            {additionalOpenStatusLineContent}
          </Row>
        </Column>
        {rightContent ? (
          <Column justifyContent="center" ml={8} {...rightContentContainerProps}>
            {rightContent}
          </Column>
        ) : null}
      </Row>
    </Card>
  );
}

interface PharmacySearchLocationCardProps extends PharmacyLocationCardProps {
  location?: UIPharmacyLocation | null;
}

/** The card of a pharmacy from the store. */
export const PharmacySearchLocationCard = ({ location, ...props }: PharmacySearchLocationCardProps) =>
  location ? (
    <PharmacyLocationCard
      name={location.name}
      street={location.street}
      distanceInMiles={location.distanceInMiles}
      hasHours={location.hasHoursAvailable}
      isOpen24Hours={location.todaysHours?.open24Hours}
      isOpenNow={isTodayUnknown(location) ? null : location.todaysHours?.open}
      openStatusDescription={hoursRange(location.todaysHours)}
      {...props}
    />
  ) : null;

/*
 * Draws a plan as a pressable card with an optional icon, the name and type, an optional effective
 * date and a chevron. The spaces in the date are replaced with non-breaking ones, so a date such
 * as "May 1" is not split across two lines.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Card, type CardProps } from '@ui/components/Card';
import { FirstLineIcon } from '@ui/components/FirstLineIcon';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';

/** Other props, such as margins, go to the card. */
type CoverageCardProps = CardProps['containerStackProps'] & {
  /**
   * The name and type are optional, but their rows are drawn even when the values are missing;
   * only the date row is left out.
   */
  planName?: string;
  planType?: string;
  /** Already formatted for display. */
  effectiveDate?: string;
  /**
   * Its presence also changes the margins of the text and the chevron.
   */
  icon?: ReactNode;
  onPress?: () => void;
  testID?: string;
};

/** One plan in a list of plans. */
export function CoverageCard({
  planName,
  planType,
  effectiveDate,
  icon,
  onPress,
  testID = 'CoverageCard',
  ...box
}: CoverageCardProps) {
  // The remaining props are spread after the default margins and paddings, so a caller's value for
  // the same prop wins.
  const { t } = useTranslation();
  return (
    <Card
      testID={testID}
      onPress={onPress}
      containerStackProps={{ marginHorizontal: 0, paddingHorizontal: 12, paddingVertical: 12, ...box }}
    >
      <Row>
        {icon ? (
          <Column mx={6}>
            <FirstLineIcon lineHeight={24}>{icon}</FirstLineIcon>
          </Column>
        ) : null}
        <Column flex={1} gap={2} ml={icon ? 4 : 0}>
          <Paragraph fontWeight="700" testID="coverage-plan-name">
            {planName}
          </Paragraph>
          <Paragraph size="$3" testID="coverage-plan-type">
            {t('components.coverageCard.planType')}: <Span fontWeight="700">{planType}</Span>
          </Paragraph>
          {effectiveDate ? (
            <Paragraph size="$3" testID="coverage-effective-date">
              {t('components.coverageCard.effectiveDate')}:{' '}
              <Span fontWeight="700">{effectiveDate.replaceAll(' ', '\u00a0')}</Span>
            </Paragraph>
          ) : null}
        </Column>
        <Column justifyContent="center" mx={icon ? 6 : 0}>
          <ChevronIcon size={16} color="$chevronColor" testID="coverage-chevron-icon" />
        </Column>
      </Row>
    </Card>
  );
}

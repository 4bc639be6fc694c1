import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { IconButton } from '@ui/components/IconButton';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { InfoIcon } from '@ui/icons/InfoIcon';
import { type BoxProps, Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { IdCardDetail } from '../types';

interface InfoCellProps extends BoxProps {
  label: string;
  value: ReactNode;
  showDivider?: boolean;
  showInfoIcon?: boolean;
  onInfoIconPress?: () => void;
}

export function InfoCell(props: InfoCellProps) {
  const { label, value, showDivider = true, showInfoIcon = true, onInfoIconPress, ...layout } = props;
  const { t } = useTranslation();
  return (
    <>
      <Row alignItems="center" py={14}>
        <Column flex={1} gap={4} alignItems="flex-start" {...layout}>
          <Paragraph>{label}</Paragraph>
          {value}
        </Column>
        {showInfoIcon && (
          // The touch target extends beyond the 24-point icon.
          <IconButton
            variant="tertiary"
            width={44}
            height={44}
            mr={-10}
            aria-label={t('controls.about', { name: label })}
            icon={<InfoIcon />}
            onPress={onInfoIconPress}
          />
        )}
      </Row>
      {showDivider && <Separator />}
    </>
  );
}

const providerLines = ['provider locator', '24/7 nurseline', 'pharmacy program', 'eap'];

const callVariantOf = (label: string) =>
  providerLines.includes(label.toLowerCase())
    ? ANALYTICS_CALL_VARIANTS.PROVIDER
    : ANALYTICS_CALL_VARIANTS.CUSTOMER_SERVICE;

interface InfoCellListProps {
  details: readonly (IdCardDetail & Pick<InfoCellProps, 'onInfoIconPress'>)[];
}

export const InfoCellList = ({ details }: InfoCellListProps) => (
  <Column testID="info-cell-list">
    {details.map(({ label, value, isPhoneNumber, displayInfoIcon, onInfoIconPress }, index) => (
      <InfoCell
        key={index}
        label={label}
        value={
          isPhoneNumber ? (
            <PhoneNumber
              phoneNumber={value}
              displayLeadingIcon
              analyticsPhoneCallVar={callVariantOf(label)}
            />
          ) : (
            <Paragraph fontWeight="700" selectable>
              {value}
            </Paragraph>
          )
        }
        showDivider={index < details.length - 1}
        showInfoIcon={displayInfoIcon}
        onInfoIconPress={onInfoIconPress}
      />
    ))}
  </Column>
);

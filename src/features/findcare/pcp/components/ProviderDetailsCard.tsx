import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { formattedDate } from '@core/utils/dates';
import { Card } from '@ui/components/Card';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { CurrentProvider } from '../types';

import { Directions } from './Directions';

type ProviderDetailsCardProps = Omit<CurrentProvider, 'providerType'> & { heading?: string };

const { PROVIDER } = ANALYTICS_CALL_VARIANTS;

export function ProviderDetailsCard({
  heading,
  name,
  effectiveDate,
  npi,
  address,
  phoneNumber,
}: ProviderDetailsCardProps) {
  const { t } = useTranslation();
  return (
    <Column gap={8} testID="provider-details-card">
      {heading ? <Subheading mx={20}>{heading}</Subheading> : null}
      <Card containerStackProps={{ paddingVertical: 16, gap: 12 }}>
        <Column gap={2}>
          {name ? (
            <Paragraph size="$5" fontWeight="700">
              {name}
            </Paragraph>
          ) : null}
          {effectiveDate ? (
            <Paragraph>{`${t('screens.pcpDetails.effectiveDate')}: ${formattedDate(effectiveDate)}`}</Paragraph>
          ) : null}
          {npi ? <Paragraph>{`${t('screens.pcpDetails.npi')}: ${npi}`}</Paragraph> : null}
        </Column>
        <Directions address={address} displayLeadingIcon analyticsDirectionVar={PROVIDER} />
        {phoneNumber ? (
          <PhoneNumber phoneNumber={phoneNumber} displayLeadingIcon analyticsPhoneCallVar={PROVIDER} />
        ) : null}
      </Card>
    </Column>
  );
}

import { useTranslation } from 'react-i18next';

import { Badge } from '@ui/components/Badge';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { DoctorVisit } from '../types';

export function DoctorVisitsDetailsCard({
  service,
  lastServiceDate,
  lastServiceProviderName,
  providerPhoneNumber,
}: DoctorVisit) {
  const { t } = useTranslation();
  return (
    <>
      <Column gap={4}>
        <Paragraph fontWeight="700">
          {lastServiceProviderName || t('global.noProviderNameAvailable')}
        </Paragraph>
        {providerPhoneNumber ? (
          <PhoneNumber phoneNumber={providerPhoneNumber} displayLeadingIcon />
        ) : (
          <Paragraph size="$2">{t('global.noPhoneAvailable')}</Paragraph>
        )}
      </Column>
      <Separator testID="doctor-visits-separator" />
      <Row alignItems="center" justifyContent="space-between" flexWrap="wrap" gap={8}>
        <Badge
          label={t('screens.healthHistoryDoctorVisits.povidersCard.lastServiceTitle')}
          variant="informational"
          testID="doctor-visits-badge"
        />
        <Paragraph size="$3" flexShrink={1}>
          {lastServiceDate || t('global.serviceDateNotAvailable')}
        </Paragraph>
      </Row>
      <Paragraph>{service || t('global.serviceNotAvailable')}</Paragraph>
    </>
  );
}

import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { combineStrings } from '@core/utils/text';
import { Badge } from '@ui/components/Badge';
import { Card, type CardProps } from '@ui/components/Card';
import { Column } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';

import { PROVIDER_TYPE } from '../options';
import type { ProviderLocation } from '../types';

interface ProviderLocationCardProps extends Omit<CardProps, 'children'> {
  provider: ProviderLocation;
  rightContent?: ReactNode;
}

const Line = (props: ParagraphProps) =>
  props.children ? <Paragraph size="$3" numberOfLines={2} {...props} /> : null;

/** A search result, in the list and at the top of its details. */
export function ProviderLocationCard({
  provider,
  rightContent,
  containerStackProps,
  ...props
}: ProviderLocationCardProps) {
  const { t } = useTranslation();
  const distance =
    provider.distance && t('components.providerLocationCard.distance', { distance: provider.distance });
  return (
    <Card
      testID="provider-location-card"
      containerStackProps={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 8,
        borderWidth: 0,
        marginHorizontal: 0,
        paddingHorizontal: 0,
        ...containerStackProps,
      }}
      {...props}
    >
      <Column flex={1} gap={2} alignItems="flex-start">
        <Line size="$4" fontWeight="700">
          {provider.providerName}
        </Line>
        <Line fontWeight="700">{provider.providerAffiliation}</Line>
        {provider.providerType === PROVIDER_TYPE.MG ? null : <Line>{provider.primarySpecialty}</Line>}
        <Line>{combineStrings([distance, provider.street], ' • ')}</Line>
        <Column gap={4} mt={4} maxWidth="100%" alignItems="flex-start">
          {provider.isVirtualProvider ? (
            <Badge variant="processed-dark" label={t('components.providerLocationCard.virtualProvider')} />
          ) : null}
          {provider.acceptingNewPatients ? (
            <>
              <Badge variant="success" label={t('components.providerLocationCard.acceptingPatientsTrue')} />
              <Paragraph size="$2">{t('components.providerLocationCard.contactProvider')}</Paragraph>
            </>
          ) : (
            <Badge variant="warning" label={t('components.providerLocationCard.acceptingPatientsFalse')} />
          )}
        </Column>
      </Column>
      {rightContent}
    </Card>
  );
}

import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import { useContactActions } from '@features/map/public';
import { Subheading } from '@ui/components/Subheading';
import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { PdfIcon } from '@ui/icons/PdfIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { HOME_DELIVERY_ORDER_PHONE_NUMBER } from '../../core/sites';

/** The whole paragraph is one link. */
const Way = ({ title, onPress, children }: PropsWithChildren<{ title: string; onPress: () => void }>) => (
  <Pressable role="link" ml={8} mr={-8} my={-4} px={8} py={4} onPress={onPress}>
    <Paragraph>
      <Span fontWeight="700">{`${title}: `}</Span>
      {children}
    </Paragraph>
  </Pressable>
);

const Underlined = ({ children }: PropsWithChildren) => (
  <Span color="$buttonColor" textDecorationLine="underline">
    {children}
  </Span>
);

interface WaysToOrderProps {
  onOrderOnlinePress: () => void;
  onOrderFormLinkPress: () => void;
}

export function WaysToOrder({ onOrderOnlinePress, onOrderFormLinkPress }: WaysToOrderProps) {
  const { t } = useTranslation();
  const { call, errorDialog } = useContactActions();

  return (
    <Column gap={12}>
      <Column>
        <Subheading level={3}>{t('components.homeDelivery.orderThroughExpressScripts')}</Subheading>
        <Paragraph>{t('components.homeDelivery.threeWaysToOrder')}</Paragraph>
      </Column>
      <Way title={t('components.homeDelivery.online')} onPress={onOrderOnlinePress}>
        {t('components.homeDelivery.visit')}{' '}
        <Underlined>{t('components.homeDelivery.orderOnlineLink')}</Underlined> <ExternalLinkIcon size={16} />{' '}
        {t('components.homeDelivery.onlineMessage')}
      </Way>
      <Way title={t('components.homeDelivery.phone')} onPress={() => call(HOME_DELIVERY_ORDER_PHONE_NUMBER)}>
        {t('components.homeDelivery.call')} <Underlined>{HOME_DELIVERY_ORDER_PHONE_NUMBER}</Underlined>{' '}
        {t('components.homeDelivery.phoneMessage')}
      </Way>
      <Way title={t('components.homeDelivery.mail')} onPress={onOrderFormLinkPress}>
        <Underlined>{t('components.homeDelivery.mailDownloadText')}</Underlined> <PdfIcon />{' '}
        {t('components.homeDelivery.mailMessage')}
      </Way>
      {errorDialog}
    </Column>
  );
}

import { useTranslation } from 'react-i18next';

import { useFeaturePermission } from '@core/api/resourceHooks';
import { useAppNavigation } from '@core/navigation/routes';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { openExternalApp } from '@core/utils/deviceLinks';
import { Button } from '@ui/components/Button';
import { Subheading } from '@ui/components/Subheading';
import { MemberIDCardIcon } from '@ui/icons/MemberIDCardIcon';
import { ShippingIcon } from '@ui/icons/ShippingIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { HOME_DELIVERY_ORDER_ONLINE_URL } from '../../core/sites';
import { CoverageInfoMessage } from '../drugs/CoverageInfoMessage';
import { PriceLine } from '../prices/PriceLine';

import { WaysToOrder } from './WaysToOrder';

interface HomeDeliveryProps {
  /** The drug's estimated price by mail, if there is one. */
  averagePrice?: string;
  onOrderFormLinkPress: () => void;
}

const orderOnline = () => void openExternalApp(HOME_DELIVERY_ORDER_ONLINE_URL);

function FeatureDisabled() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Column gap={16} py={8} alignItems="center">
      <Heading textAlign="center">{t('components.homeDelivery.featureDisabled.title')}</Heading>
      <Paragraph textAlign="center">{t('components.homeDelivery.featureDisabled.message')}</Paragraph>
      <Button
        variant="secondary"
        icon={<MemberIDCardIcon />}
        buttonText={t('components.homeDelivery.featureDisabled.viewCardButton.label')}
        onPress={() => navigation.navigate('Home', { screen: 'IdCardsEntry', initial: false })}
      />
    </Column>
  );
}

/** The "Home Delivery" tab of the pharmacy lists. */
export function HomeDelivery({ averagePrice, onOrderFormLinkPress }: HomeDeliveryProps) {
  const { t } = useTranslation();
  const isPermitted = useFeaturePermission(RX_RESOURCE_NAME.HOME_DELIVERY_MAIL_ORDER_PHARMACIES);
  if (!isPermitted) return <FeatureDisabled />;

  return (
    <Column gap={16} testID="home-delivery">
      <Heading>{t('components.homeDelivery.title')}</Heading>
      <Paragraph>{t('components.homeDelivery.message')}</Paragraph>
      <Button
        minWidth={200}
        alignSelf="center"
        buttonText={t('components.homeDelivery.getStartedButton')}
        onPress={orderOnline}
      />
      <Separator />
      {averagePrice ? (
        <>
          <PriceLine label={t('components.homeDelivery.averagePrice.youPay')} value={averagePrice} isBold />
          <Row gap={12} alignItems="center">
            <ShippingIcon />
            <Column flex={1}>
              <Paragraph>{t('components.homeDelivery.averagePrice.freeShipping')}</Paragraph>
              <Paragraph size="$2" color="$textGrayColor">
                {t('components.homeDelivery.averagePrice.daySupply')}
              </Paragraph>
            </Column>
          </Row>
          <Separator />
        </>
      ) : null}
      <Column gap={8}>
        <Subheading level={3}>{t('components.homeDelivery.savingsAndConvenience.title').trim()}</Subheading>
        <CoverageInfoMessage
          icon="success"
          message={t('components.homeDelivery.savingsAndConvenience.supplyDelivered')}
        />
        <CoverageInfoMessage
          icon="success"
          message={t('components.homeDelivery.savingsAndConvenience.orderOnline')}
        />
        <CoverageInfoMessage
          icon="success"
          message={t('components.homeDelivery.savingsAndConvenience.freeStandard')}
        />
      </Column>
      <Separator />
      <WaysToOrder onOrderOnlinePress={orderOnline} onOrderFormLinkPress={onOrderFormLinkPress} />
      <Column gap={4}>
        <Subheading level={3}>{t('components.homeDelivery.moreInformation')}</Subheading>
        <Paragraph ml={16}>{t('components.homeDelivery.callNumber')}</Paragraph>
      </Column>
    </Column>
  );
}

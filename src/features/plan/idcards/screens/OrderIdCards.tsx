import { useCallback, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_TYPES } from '@core/analytics/analyticsTables';
import { trackEvent } from '@core/analytics/trackEvent';
import { useFeaturePermission } from '@core/api/resourceHooks';
import { postThrough } from '@core/api/saveResult';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { isGovernmentUserSelector } from '@core/store/userSelectors';
import { CHAT_OPTIONS, LIVE_CHAT_ROUTE_NAMES } from '@features/messages/routes';
import { showAlert } from '@platform/alerts';
import { AlertBanner } from '@ui/components/AlertBanner';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { NudgeCard } from '@ui/components/NudgeCard';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { ChatIcon } from '@ui/icons/ChatIcon';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { OrderSummary } from '../components/OrderSummary';
import { createOrderRequestBody } from '../order';
import { useOrderIdCard } from '../requestStores';
import { ID_CARD_ROUTE_NAMES } from '../routes';
import { useOrderIdCardDisplayData } from '../useOrderIdCardDisplayData';

/** Requests replacement cards by mail. */
export function OrderIdCards({ navigation, route }: ScreenProps<'OrderIdCards'>) {
  const { t } = useTranslation();
  const { orderInfoLink, orderAddressLink, orderLink, selectedMember, selectedIdCardType } = route.params;
  const isGovernmentUser = useAppSelector(isGovernmentUserSelector);
  const hasLiveChat = useFeaturePermission(RESOURCE_NAME.LIVE_CHAT);
  const display = useOrderIdCardDisplayData(selectedMember, selectedIdCardType, Boolean(orderInfoLink));
  const { canOrder, loadAddress, loadInfo, addressData, infoData } = display;
  const order = useOrderIdCard();
  // A ref, because a second tap can come before the next render. It stays set after a success.
  const isSubmitted = useRef(false);

  const load = useCallback(() => {
    void loadAddress({ url: orderAddressLink.href });
    if (orderInfoLink) void loadInfo({ url: orderInfoLink.href });
  }, [loadAddress, loadInfo, orderAddressLink, orderInfoLink]);

  useEffect(load, [load]);

  async function submit() {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    const data =
      infoData && addressData
        ? createOrderRequestBody(selectedMember, addressData.orderAddress, infoData)
        : undefined;
    trackEvent({
      type: ANALYTICS_TYPES.ORDER_ID_CARD,
      name: 'Order ID Card',
      vars: { eVar135: isGovernmentUser ? 'government' : 'non-government' },
    });
    const { status } = await postThrough(order, { url: orderLink.href, data });
    isSubmitted.current = status === 'saved';
    if (status === 'saved')
      showAlert({
        title: t('screens.orderIdCards.orderSubmittedTitle'),
        message: t('screens.orderIdCards.orderSubmittedMessage'),
        buttons: [{ text: t('components.alert.ok'), onPress: () => navigation.goBack() }],
      });
    if (status === 'failed') {
      showAlert({
        title: t('screens.orderIdCards.orderErrorTitle'),
        message: t('screens.orderIdCards.orderErrorMessage'),
      });
      // Perhaps only the response was lost. The record tells whether the cards can still be ordered.
      if (orderInfoLink) void loadInfo({ url: orderInfoLink.href });
    }
  }

  const handleContinueToLiveChat = () =>
    navigation.navigate(ID_CARD_ROUTE_NAMES.PRE_CHAT_FORM, {
      screen: LIVE_CHAT_ROUTE_NAMES.PRE_CHAT,
      params: { chatOption: CHAT_OPTIONS.REQUEST_ID_CARD },
    });

  const content = () => {
    if (display.loading) return <LoadingScreen testID="order-id-card-loading" />;
    if (display.error) {
      return (
        <ErrorScreen
          heading={t('screens.orderIdCards.errorTitle')}
          text={t('screens.orderIdCards.errorDescription')}
          testID="order-id-card-error"
          onRetry={load}
        />
      );
    }
    return (
      <Column p={20} gap={20}>
        {!canOrder && (
          <AlertBanner
            variant="warning"
            icon={<AlertTriangleIcon size={16} color="$warningTextColor" />}
            message={t('screens.orderIdCards.ineligibleToPlaceOrder')}
          />
        )}
        <Column gap={4}>
          <Heading>{t('screens.orderIdCards.infoTitle')}</Heading>
          <Paragraph>{t('screens.orderIdCards.infoDescription')}</Paragraph>
        </Column>
        <OrderSummary {...display} />
        <Button
          buttonText={t('screens.orderIdCards.submitRequest')}
          testID="order-id-card-btn"
          disabled={!canOrder}
          onPress={() => void submit()}
        />
        {hasLiveChat && canOrder && (
          <NudgeCard
            headline={t('screens.orderIdCards.liveChatTitle')}
            text={t('screens.orderIdCards.liveChatDescription')}
            icon={<ChatIcon />}
            testID="order-id-live-chat"
            onPress={handleContinueToLiveChat}
          />
        )}
      </Column>
    );
  };

  return (
    <BaseScreen disableRefresh screenTitle={t('screens.orderIdCards.title')}>
      {content()}
      <LoadingOverlayModal isVisible={order.loading} title={t('screens.orderIdCards.orderProcessing')} />
    </BaseScreen>
  );
}

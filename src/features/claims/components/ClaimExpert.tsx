import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { useFeaturePermission } from '@core/api/resourceHooks';
import { useAppNavigation } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { makePhoneCall } from '@core/utils/deviceLinks';
import { CHAT_OPTIONS, LIVE_CHAT_ROUTE_NAMES } from '@features/messages/routes';
import { Button } from '@ui/components/Button';
import { ChatIcon } from '@ui/icons/ChatIcon';
import { PhoneIcon } from '@ui/icons/PhoneIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { CLAIMS_ROUTE_NAMES } from '../routes';

const label = { fontWeight: '700', color: '$claimsLinkColor' } as const;

/** Chat with or call a claims expert. The screen's stack must mount `LiveChatNavigator` as "PreChatForm". */
function ClaimExpertButtons({ phone }: { phone?: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const canChat = useFeaturePermission(RESOURCE_NAME.LIVE_CHAT);
  const openChat = () =>
    navigation.navigate(CLAIMS_ROUTE_NAMES.PRE_CHAT_FORM, {
      screen: LIVE_CHAT_ROUTE_NAMES.PRE_CHAT,
      params: { chatOption: CHAT_OPTIONS.CLAIMS },
    });
  return (
    <>
      {canChat ? (
        <Button
          testID="live-chat-btn"
          variant="tertiary"
          icon={<ChatIcon size={20} color="$claimsLinkColor" />}
          buttonText={t('screens.claimDetail.liveChatWithAClaimsExpert')}
          buttonTextProps={label}
          onPress={openChat}
        />
      ) : null}
      {phone ? (
        <Button
          variant="tertiary"
          icon={<PhoneIcon color="$claimsLinkColor" />}
          buttonText={t('screens.claimDetail.callAClaimsExpert')}
          buttonTextProps={label}
          onPress={() => void makePhoneCall(phone, ANALYTICS_CALL_VARIANTS.CUSTOMER_SERVICE)}
        />
      ) : null}
    </>
  );
}

/** Who to contact about a claim. */
export function ClaimExpert({ phone }: { phone?: string }) {
  const { t } = useTranslation();
  return (
    <Column alignItems="center" px={20} py={24} gap={8}>
      <Paragraph textAlign="center">{t('screens.claimDetail.summaryNotBill')}</Paragraph>
      <Paragraph textAlign="center">{t('screens.claimDetail.haveQuestions')}</Paragraph>
      <ClaimExpertButtons phone={phone} />
    </Column>
  );
}

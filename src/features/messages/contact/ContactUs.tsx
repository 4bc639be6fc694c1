import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useFeaturePermission, useUserResourceLink } from '@core/api/resourceHooks';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import type { ScreenProps } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Card } from '@ui/components/Card';
import { PhoneLine } from '@ui/components/PhoneLine';
import { Subheading } from '@ui/components/Subheading';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { ChatPicture } from '@ui/pictures/ChatPicture';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

import { getAnalyticsLabel, selectAllContacts, useContactsStore, type PlanContact } from './contacts';

const SectionHeading = ({ children }: { children: string }) => (
  <Subheading mx={20} mt={24} mb={12}>
    {children}
  </Subheading>
);

function LiveChatCard({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Card
      testID="live-chat-link"
      onPress={onPress}
      containerStackProps={{ flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10 }}
    >
      <ChatPicture width={80} height={96} />
      <Column flex={1} gap={4}>
        <Paragraph fontWeight="700">{t('screens.contactUs.liveChat.title')}</Paragraph>
        <Paragraph size="$3">{t('screens.contactUs.liveChat.message')}</Paragraph>
      </Column>
      <ChevronIcon />
    </Card>
  );
}

function Contact({ contact: { label, phone }, isFirst }: { contact: PlanContact; isFirst: boolean }) {
  const { t } = useTranslation();
  const name = t(`screens.contactUs.contacts.${label}`, { defaultValue: '' });
  return (
    <Column testID="contact" pt={12} borderTopWidth={isFirst ? 0 : 1} borderColor="$cardBorderColor">
      {name ? <Paragraph fontWeight="700">{name}</Paragraph> : null}
      <PhoneLine
        testID="contact-link"
        aria-label={`${name} ${phone.number}`.trim()}
        number={phone.number}
        callVariant={getAnalyticsLabel(label)}
      >
        {phone.number}
      </PhoneLine>
    </Column>
  );
}

export function ContactUs({ navigation }: ScreenProps<'ContactUs'>) {
  const { t } = useTranslation();
  const url = useUserResourceLink(RESOURCE_NAME.CONTACTS) ?? undefined;
  const canChat = useFeaturePermission(RESOURCE_NAME.LIVE_CHAT);
  const contacts = useContactsStore(selectAllContacts);
  const { loading, callApi } = useContactsStore();

  const load = useCallback(() => void callApi({ url }), [callApi, url]);
  useEffect(load, [load]);

  return (
    <BaseScreen screenTitle={t('screens.contactUs.title')} onRefresh={url ? load : undefined}>
      {canChat ? (
        <>
          <SectionHeading>{t('screens.contactUs.onlineHeading')}</SectionHeading>
          <LiveChatCard onPress={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.LIVE_CHAT_ENTRY)} />
        </>
      ) : null}
      <SectionHeading>{t('screens.contactUs.phoneHeading')}</SectionHeading>
      {loading ? (
        <Column py={48}>
          <Spinner size="large" />
        </Column>
      ) : (
        <>
          <Card containerStackProps={{ paddingVertical: 4 }}>
            {contacts.map((contact, index) => (
              <Contact key={index} contact={contact} isFirst={index === 0} />
            ))}
          </Card>
          <Column px={20} py={24} gap={4}>
            <Paragraph fontWeight="700">{t('screens.contactUs.moreInfo.title')}</Paragraph>
            <Paragraph>{t('screens.contactUs.moreInfo.message')}</Paragraph>
          </Column>
        </>
      )}
    </BaseScreen>
  );
}

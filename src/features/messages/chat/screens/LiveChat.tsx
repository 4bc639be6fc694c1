import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { ChatPicture } from '@ui/pictures/ChatPicture';

import { LIVE_CHAT_ROUTE_NAMES } from '../../routes';
import { useChatInProgress } from '../chatSessionStore';
import { ChatScreen } from '../components/ChatScreen';
import { Invitation } from '../components/Invitation';

export function LiveChat({ navigation }: ScreenProps<'LiveChat'>) {
  const { t } = useTranslation();
  const chatInProgress = useChatInProgress();
  return (
    <ChatScreen hideBottomTabBar onCancel={() => navigation.goBack()}>
      <Invitation
        picture={<ChatPicture />}
        heading={t('screens.liveChat.chatHeader')}
        text={t('screens.liveChat.chatDescription')}
        button={{
          buttonText: t('screens.liveChat.continueToLiveChat'),
          disabled: chatInProgress,
          onPress: () => navigation.navigate(LIVE_CHAT_ROUTE_NAMES.PRE_CHAT),
        }}
      />
    </ChatScreen>
  );
}

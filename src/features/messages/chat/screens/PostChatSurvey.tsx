import { useTranslation } from 'react-i18next';

import {
  ANALYTICS_LINK_CLICK_NAMES,
  ANALYTICS_LINK_CLICK_TYPES,
  trackInternalLinkClickEvent,
} from '@core/analytics/analytics';
import type { ScreenProps } from '@core/navigation/routes';
import { showAlert } from '@platform/alerts';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ThankYouPicture } from '@ui/pictures/ThankYouPicture';

import { ChatScreen } from '../components/ChatScreen';
import { Invitation } from '../components/Invitation';
import { usePostChatSurvey } from '../usePostChatSurvey';

const trackClick = (link: keyof typeof ANALYTICS_LINK_CLICK_NAMES) =>
  trackInternalLinkClickEvent(
    'live chat survey',
    ANALYTICS_LINK_CLICK_NAMES[link],
    ANALYTICS_LINK_CLICK_TYPES[link],
  );

export function PostChatSurvey({ navigation }: ScreenProps<'PostChatSurvey'>) {
  const { t } = useTranslation();
  const { loading, openSurvey, clearChatSessionStore } = usePostChatSurvey();

  const leave = () => {
    clearChatSessionStore();
    if (navigation.isFocused()) navigation.goBack();
  };

  const cancel = () => {
    leave();
    trackClick('CLOSE');
  };

  const startSurvey = async () => {
    trackClick('START_SURVEY');
    const outcome = await openSurvey();
    if (outcome === 'opened') leave();
    if (outcome !== 'failed') return;
    showAlert({
      title: t('screens.liveChat.error'),
      message: t('screens.liveChat.postSurveyMessage'),
      buttons: [
        { text: t('screens.liveChat.notNow'), style: 'cancel' },
        { text: t('screens.liveChat.tryAgain'), onPress: () => void startSurvey() },
      ],
    });
  };

  return (
    <ChatScreen onCancel={cancel}>
      {loading ? (
        <LoadingScreen />
      ) : (
        <Invitation
          picture={<ThankYouPicture />}
          heading={t('screens.liveChat.weAppreciateYou')}
          text={t('screens.liveChat.thankYouForVisiting')}
          button={{ buttonText: t('screens.liveChat.startSurvey'), onPress: () => void startSurvey() }}
        />
      )}
    </ChatScreen>
  );
}

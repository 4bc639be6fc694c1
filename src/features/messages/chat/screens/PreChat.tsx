import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';

import type { ScreenProps } from '@core/navigation/routes';
import { formatPhoneNumber, isUSNumber } from '@core/utils/phone';
import { digitsOnly } from '@core/utils/text';
import { showAlert } from '@platform/alerts';
import { askBeforeReload } from '@platform/links';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { useUnsavedInput } from '@ui/navigation/useUnsavedInput';
import { useAlertWhen } from '@ui/overlay/useAlertWhen';
import { ChatPicture } from '@ui/pictures/ChatPicture';

import { CHAT_OPTIONS } from '../../routes';
import { useChatInProgress } from '../chatSessionStore';
import { ChatScreen } from '../components/ChatScreen';
import { PreChatForm } from '../components/PreChatForm';
import { PreChatStatus } from '../types';
import { useLiveChat } from '../useLiveChat';

export function PreChat({ navigation, route }: ScreenProps<'PreChat'>) {
  const { t } = useTranslation();
  const chat = useLiveChat();
  const { preChatData, preChatConfigData, hasLanguageError, logChatClosedEvent } = chat;
  const chatInProgress = useChatInProgress();

  const presets = {
    [CHAT_OPTIONS.CLAIMS]: t('screens.liveChat.claimsOption'),
    [CHAT_OPTIONS.REQUEST_ID_CARD]: t('screens.liveChat.requestIdCardOption'),
  };
  const preset = route.params?.chatOption;
  const [chatOption, setChatOption] = useState((preset && presets[preset]) ?? '');
  const [phoneNumber, setPhoneNumber] = useState('');
  const [patientName, setPatientName] = useState('');
  const [additionalDetails, setAdditionalDetails] = useState('');
  // A number from abroad starts with "+" and another country code than 1, or with 0.
  const isFromAbroad = /^[^\d+]*(\+(?!1)|0)/.test(phoneNumber);
  const hasPhoneNumber = isFromAbroad ? digitsOnly(phoneNumber).length >= 10 : isUSNumber(phoneNumber);
  const isComplete = hasPhoneNumber && patientName.trim() !== '' && chatOption.trim() !== '';

  const cancel = () => {
    Keyboard.dismiss();
    navigation.goBack();
  };

  const hasDetails = additionalDetails !== '';
  // While a chat starts, going back only stops it, but a reload still discards the form.
  useEffect(() => (hasDetails ? askBeforeReload() : undefined), [hasDetails]);
  useUnsavedInput(hasDetails && !chat.isStarting, (leave) =>
    showAlert({
      title: t('screens.liveChat.messageInProgress'),
      message: t('screens.liveChat.messageInProgressDescription'),
      buttons: [
        { text: t('screens.general.cancel'), style: 'cancel' },
        { text: t('screens.liveChat.deleteDraft'), style: 'destructive', onPress: leave },
      ],
    }),
  );

  useAlertWhen(hasLanguageError, {
    title: t('screens.liveChat.languageNotSupportedTitle'),
    message: t('screens.liveChat.languageNotSupportedMessage'),
    buttons: [
      {
        text: t('screens.liveChat.languageNotSupportedContinue'),
        onPress: () => chat.makeChatConfigCall(true),
      },
      { text: t('screens.liveChat.languageNotSupportedCancel'), style: 'cancel', onPress: cancel },
    ],
  });

  const closed = preChatConfigData?.status === PreChatStatus.CLOSED ? preChatConfigData : undefined;
  useEffect(() => {
    if (closed) logChatClosedEvent(closed.statusType);
  }, [closed, logChatClosedEvent]);

  const notice = (heading: string, text?: string, onRetry?: () => void) => (
    <ErrorScreen image={<ChatPicture />} heading={heading} text={text} onRetry={onRetry} />
  );

  const body = () => {
    if (chat.loading) return <LoadingScreen />;
    if (chat.hasGeneralError) {
      const text = t('screens.liveChat.troubleAccessingLiveChatError');
      return notice(t('screens.liveChat.troubleAccessingLiveChat'), text, chat.retry);
    }
    if (chat.noAgentsAvailable) {
      const text = t('screens.liveChat.pleaseTryAgainLater');
      return notice(t('screens.liveChat.noAgentsAvailable'), text, chat.retry);
    }
    if (closed) return notice(t('screens.liveChat.chatClosedTitle'), closed.statusMessage || undefined);
    if (!preChatData || !preChatConfigData) return hasLanguageError ? null : <LoadingScreen />;
    return (
      <PreChatForm
        {...preChatData}
        {...{ phoneNumber, patientName, chatOption, additionalDetails }}
        {...{ setPhoneNumber, setPatientName, setChatOption, setAdditionalDetails }}
        disabled={chatInProgress || !isComplete}
        startChat={() =>
          void chat.startChat(formatPhoneNumber(phoneNumber), patientName, chatOption, additionalDetails)
        }
      />
    );
  };

  return (
    <ChatScreen hideBottomTabBar onCancel={cancel}>
      {body()}
    </ChatScreen>
  );
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { ANALYTICS_TYPES, trackErrorEvent, trackEvent } from '@core/analytics/analytics';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { getRootNavigation } from '@core/navigation/rootNavigation';
import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { closeChat } from '@core/session/chat';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { showAlert } from '@platform/alerts';
import { ChatModule, NO_AGENTS_AVAILABLE } from '@platform/chat';
import { useScreenBack } from '@ui/navigation/useScreenBack';
import { useTheme } from '@ui/theme/ThemeProvider';

import { isLanguageRefusal, logChatEvent, usePreChatConfigStore, usePreChatStore } from './api';
import { startChatSession } from './chatSession';
import { buildPreChatFields, getChatEntities } from './preChatFields';

/** Loads the member's chat data, then the chat configuration. */
function usePreChatRequests() {
  const url = useUserResourceLink(RESOURCE_NAME.LIVE_CHAT) ?? undefined;
  const { callApi: requestPreChat, ...preChat } = usePreChatStore();
  const { callApi: requestConfig, ...config } = usePreChatConfigStore();
  const configurationUrl = preChat.data?.configurationUrl;

  const load = useCallback(() => void requestPreChat({ url }), [requestPreChat, url]);
  const makeChatConfigCall = useCallback(
    (inEnglish: boolean) =>
      void requestConfig({
        url: configurationUrl,
        headers: inEnglish ? { 'Accept-Language': 'en' } : undefined,
      }),
    [configurationUrl, requestConfig],
  );

  useEffect(load, [load]);
  useEffect(() => {
    if (preChat.data) makeChatConfigCall(false);
  }, [preChat.data, makeChatConfigCall]);

  return { preChat, config, load, makeChatConfigCall };
}

export function useLiveChat() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const theme = useTheme();
  const { preChat, config, load, makeChatConfigCall } = usePreChatRequests();
  const [status, setStatus] = useState<'idle' | 'starting' | 'started' | 'noAgents' | 'failed'>('idle');
  const latestStart = useRef<symbol>(undefined);

  const cancelStart = () => {
    latestStart.current = undefined;
    setStatus('idle');
    closeChat();
  };
  useScreenBack(status === 'starting', cancelStart);

  // In an effect, because only then does `useScreenBack` no longer prevent going back.
  useEffect(() => {
    if (status === 'started' && navigation.isFocused()) navigation.goBack();
  }, [navigation, status]);

  const logChatClosedEvent = useCallback(
    (subType: string) => logChatEvent(config.data, subType),
    [config.data],
  );

  /** Once the conversation has started, the pre-chat screen is closed and can't show the problem. */
  const showProblem = (problem: 'noAgents' | 'failed', title: string, message: string) => {
    setStatus(problem);
    if (!navigation.isFocused()) showAlert({ title, message, cancelable: true });
  };

  const handleNoAgents = () => {
    logChatClosedEvent('Away');
    showProblem(
      'noAgents',
      t('screens.liveChat.noAgentsAvailable'),
      t('screens.liveChat.pleaseTryAgainLater'),
    );
  };

  const handleError = () =>
    showProblem(
      'failed',
      t('screens.liveChat.troubleAccessingLiveChat'),
      t('screens.liveChat.troubleAccessingLiveChatError'),
    );

  const startChat = async (phoneNumber: string, patientName: string, chatOption: string, details: string) => {
    if (!preChat.data || !config.data || latestStart.current) return;
    const { firstName, lastName, email } = preChat.data;
    const { start, payload, surveyUrl } = config.data;
    const fields = buildPreChatFields(
      firstName,
      lastName,
      email,
      phoneNumber,
      patientName,
      chatOption,
      payload,
      details,
    );
    trackEvent({
      type: ANALYTICS_TYPES.LIVE_CHAT_CLICK,
      name: 'Live Chat Click',
      vars: { eVar135: chatOption },
    });
    const thisStart = (latestStart.current = Symbol('start'));
    setStatus('starting');
    try {
      const isRunning = await startChatSession({
        start() {
          if (Platform.OS === 'ios') {
            ChatModule.setColors?.({ cursorColor: theme.buttonColor, contrastColor: theme.textGrayColor });
          }
          return ChatModule.startChat(start, fields, getChatEntities(), patientName);
        },
        surveyUrl,
        onSurvey: () => getRootNavigation()?.navigate(ROOT_ROUTE_NAMES.POST_CHAT_SURVEY),
        onNoAgents: handleNoAgents,
        onError: handleError,
      });
      if (isRunning) setStatus('started');
    } catch (failure) {
      if (failure instanceof Error && failure.message === NO_AGENTS_AVAILABLE) return handleNoAgents();
      trackErrorEvent(failure);
      handleError();
    } finally {
      if (latestStart.current === thisStart) {
        latestStart.current = undefined;
        setStatus((latest) => (latest === 'starting' ? 'idle' : latest));
      }
    }
  };

  const hasLanguageError = isLanguageRefusal(config.error);
  const hasRequestFailed = Boolean(preChat.error ?? (config.error && !hasLanguageError));

  return {
    loading: preChat.loading || config.loading || status === 'starting',
    hasGeneralError: hasRequestFailed || status === 'failed',
    hasLanguageError,
    noAgentsAvailable: status === 'noAgents',
    /** True until the form closes, or shows again after a failure. */
    isStarting: status === 'starting' || status === 'started',
    preChatData: preChat.data,
    preChatConfigData: config.data,
    makeChatConfigCall,
    startChat,
    logChatClosedEvent,
    /** After a failed start this leads back to the form, which is still filled in. */
    retry: () => (hasRequestFailed ? load() : setStatus('idle')),
  };
}

import { httpClient } from '@core/api/httpClient';
import { isRecord, textOf, textOrEmpty } from '@core/api/normalize';
import { useLocalApiStore, type ApiStoreError } from '@core/api/requestStore';

import type { ChatConfigurationResponse, LiveChatResponse } from './types';

const toPreChat = ({ data }: { data?: LiveChatResponse | null }) => ({
  firstName: textOrEmpty(data?.sfSurveyResponse?.firstName),
  lastName: textOrEmpty(data?.sfSurveyResponse?.lastName),
  email: textOrEmpty(data?.sfSurveyResponse?.emailAddress),
  configurationUrl: textOf(data?._links?.['livechat-configuration']?.href),
});

function toConfiguration({ data }: { data?: ChatConfigurationResponse | null }) {
  if (!isRecord(data)) throw new Error('The chat configuration is empty.');
  return {
    status: textOrEmpty(data.status),
    statusType: textOrEmpty(data.statusType),
    statusMessage: textOrEmpty(data.statusMessage),
    start: {
      orgId: textOrEmpty(data.orgId),
      buttonId: textOrEmpty(data.buttonId),
      deploymentId: textOrEmpty(data.deploymentId),
      liveAgentPod: textOrEmpty(data.liveAgentPod),
    },
    payload: textOrEmpty(data.payload),
    templateId: textOrEmpty(data.templateId),
    logEventUrl: textOf(data._links?.logEvent?.href),
    surveyUrl: textOf(data._links?.postChatSurvey?.href),
  };
}

type ChatConfiguration = ReturnType<typeof toConfiguration>;

export const usePreChatStore = () => useLocalApiStore(toPreChat);
export const usePreChatConfigStore = () => useLocalApiStore(toConfiguration);

export const isLanguageRefusal = (error: ApiStoreError | null): boolean =>
  isRecord(error?.data) && 'type' in error.data && error.data.type === 'UNSUPPORTED_LANGUAGE';

/** Records why a member couldn't chat. The log is only statistics, so a failure is ignored. */
export function logChatEvent(configuration: ChatConfiguration | null, eventSubType: string): void {
  if (!configuration?.logEventUrl) return;
  const entry = { queue: configuration.templateId, events: [{ eventType: 'Chat', eventSubType }] };
  httpClient.post(configuration.logEventUrl, entry).catch(() => undefined);
}

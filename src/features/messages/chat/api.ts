import { httpClient } from '@core/api/httpClient';
import { isRecord, textOf } from '@core/api/normalize';
import { useLocalApiStore, type ApiStoreError } from '@core/api/requestStore';

import type { ChatConfigurationResponse, LiveChatResponse } from './types';

const text = (value: unknown) => textOf(value) ?? '';

const toPreChat = ({ data }: { data?: LiveChatResponse | null }) => ({
  firstName: text(data?.sfSurveyResponse?.firstName),
  lastName: text(data?.sfSurveyResponse?.lastName),
  email: text(data?.sfSurveyResponse?.emailAddress),
  configurationUrl: textOf(data?._links?.['livechat-configuration']?.href),
});

function toConfiguration({ data }: { data?: ChatConfigurationResponse | null }) {
  if (!isRecord(data)) throw new Error('The chat configuration is empty.');
  return {
    status: text(data.status),
    statusType: text(data.statusType),
    statusMessage: text(data.statusMessage),
    start: {
      orgId: text(data.orgId),
      buttonId: text(data.buttonId),
      deploymentId: text(data.deploymentId),
      liveAgentPod: text(data.liveAgentPod),
    },
    payload: text(data.payload),
    templateId: text(data.templateId),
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

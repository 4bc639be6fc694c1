import { useEffect } from 'react';

import { isSecureUrl } from '@core/config/webUrls';
import { openWebPage } from '@core/utils/deviceLinks';

import { chatSessionStore } from './chatSessionStore';

/** "abandoned": the store was cleared, or another attempt is still running. */
async function openSurvey(): Promise<'opened' | 'failed' | 'abandoned'> {
  const { callApi: getSurveyLink, loading, postChatSurveyUrl } = chatSessionStore.getState();
  if (loading) return 'abandoned';
  const { data, error } = await getSurveyLink({ url: postChatSurveyUrl, method: 'GET' });
  if (chatSessionStore.getState().postChatSurveyUrl !== postChatSurveyUrl) return 'abandoned';
  const url = data?._links?.surveyUrl?.href;
  if (error || !isSecureUrl(url)) return 'failed';
  return (await openWebPage(url)).error ? 'failed' : 'opened';
}

export function usePostChatSurvey() {
  const { loading, clearChatSessionStore } = chatSessionStore();
  // On unmount, because the system's back action leaves the screen too.
  useEffect(() => clearChatSessionStore, [clearChatSessionStore]);
  return { loading, openSurvey, clearChatSessionStore };
}

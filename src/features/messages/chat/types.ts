type Link = { href?: string } | null;

export const PreChatStatus = { OPEN: 'Open', CLOSED: 'Closed' } as const;

export interface LiveChatResponse {
  sfSurveyResponse?: { firstName?: string; lastName?: string; emailAddress?: string } | null;
  _links?: { 'livechat-configuration'?: Link } | null;
}

export interface ChatConfigurationResponse {
  status?: string;
  /** Why the chat is closed, for the event log. */
  statusType?: string;
  statusMessage?: string;
  orgId?: string;
  buttonId?: string;
  deploymentId?: string;
  liveAgentPod?: string;
  payload?: string;
  /** The queue of the event log. */
  templateId?: string;
  _links?: { logEvent?: Link; postChatSurvey?: Link } | null;
}

export interface SurveyResponse {
  _links?: { surveyUrl?: Link } | null;
}

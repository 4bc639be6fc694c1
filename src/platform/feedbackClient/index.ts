import { configuration } from '@platform/configuration';
import { open } from '@platform/links';
import { createTelemetry } from '@platform/telemetry';

export type FeedbackParameters = Readonly<Record<string, string | boolean>>;
export type FeedbackAppearance = 'light' | 'dark' | 'none';

const send = createTelemetry('feedback');

export const initialize = async (apiKey: string): Promise<void> => send({ type: 'initialize', apiKey });

/** Whether the client may show survey prompts on its own. */
export const setIntercept = (isEnabled: boolean): void => send({ type: 'setIntercept', isEnabled });

export const setCustomParameters = (parameters: FeedbackParameters): void =>
  send({ type: 'setCustomParameters', parameters });

export const setCustomAppearance = (appearance: FeedbackAppearance): void =>
  send({ type: 'setCustomAppearance', appearance });

/** In the local environment the sandbox serves the survey. */
export async function showForm(formId: string): Promise<void> {
  send({ type: 'showForm', formId });
  const { API_ENVIRONMENT, API_BASE_URL } = configuration;
  if (API_ENVIRONMENT === 'LOCAL') await open(`${API_BASE_URL}/feedback/${encodeURIComponent(formId)}`);
}

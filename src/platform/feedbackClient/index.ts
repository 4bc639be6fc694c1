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

export const showForm = async (formId: string): Promise<void> => send({ type: 'showForm', formId });

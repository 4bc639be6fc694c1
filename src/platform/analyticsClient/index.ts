import { createTelemetry } from '@platform/telemetry';

/** An event as the analytics service takes it. */
export interface ExperienceEvent {
  xdmData: object;
}

const send = createTelemetry('analytics');

export const sendEvent = (event: ExperienceEvent): void => send(event);

import { createTelemetry } from '@platform/telemetry';

/** The analytics service's event format. */
export interface ExperienceEvent {
  xdmData: object;
}

const send = createTelemetry('analytics');

export const sendEvent = (event: ExperienceEvent): void => send(event);

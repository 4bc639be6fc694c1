import { createTelemetry } from '@platform/telemetry';

/** A named time span with attached values, as recorded by the monitoring agent. */
export interface ManualAction {
  reportDoubleValue: (name: string, value: number) => void;
  reportStringValue: (name: string, value: string) => void;
  leaveAction: () => void;
}

const send = createTelemetry('monitoring');

export function enterManualAction(name: string): ManualAction {
  const values: Record<string, number | string> = {};
  const report = (key: string, value: number | string) => {
    values[key] = value;
  };
  return {
    reportDoubleValue: report,
    reportStringValue: report,
    leaveAction: () => send({ type: 'action', name, values }),
  };
}

export const reportError = (text: string, code: number | string): void => send({ type: 'error', text, code });

export const identifyUser = (userId: string): void => send({ type: 'identifyUser', userId });

export const endSession = (): void => send({ type: 'endSession' });

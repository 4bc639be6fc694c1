import { stripQueryStrings } from '@core/api/errorText';
import { endSession, enterManualAction, identifyUser, reportError } from '@platform/monitoringClient';

type ActionValues = Readonly<Record<string, unknown>>;

function log(name: string, values: ActionValues = {}): void {
  const action = enterManualAction(name);
  for (const [key, value] of Object.entries(values)) {
    if (typeof value === 'number') action.reportDoubleValue(key, value);
    else action.reportStringValue(key, String(value));
  }
  action.leaveAction();
}

const clean = <Value>(value: Value): Value | string =>
  typeof value === 'string' ? stripQueryStrings(value) : value;

/** Single entry point for performance monitoring. */
export const AppMonitoringUtils = {
  log,
  logError: (text: string, code: number | string): void => reportError(stripQueryStrings(text), clean(code)),
  identifyUser,
  endSession,
};

import { buildConfiguration } from '@platform/configuration';

export type TelemetryKind = 'analytics' | 'monitoring' | 'feedback';

const batchTime = 250;

/**
 * Stands in for the vendors' clients that exist only as native code. In the local environment it posts what
 * they would get to the sandbox, a few records at a time; elsewhere it does nothing. It never keeps the caller
 * waiting and never fails.
 */
export function createTelemetry(kind: TelemetryKind): (record: object) => void {
  if (buildConfiguration.API_ENVIRONMENT !== 'LOCAL') return () => undefined;
  let waiting: object[] = [];

  const sendWaiting = () => {
    const body = JSON.stringify(waiting);
    waiting = [];
    fetch(`${buildConfiguration.API_BASE_URL}/telemetry/${kind}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
    }).catch(() => undefined);
  };

  return (record) => {
    if (waiting.push(record) === 1) setTimeout(sendWaiting, batchTime);
  };
}

import { configuration } from '@platform/configuration';

export type TelemetryKind = 'analytics' | 'monitoring' | 'feedback';

const batchTime = 250;

/**
 * Replaces the native-only vendor SDKs. In the local environment it posts their records to the sandbox in
 * batches; elsewhere it is a no-op. It never blocks the caller and never throws.
 */
export function createTelemetry(kind: TelemetryKind): (record: object) => void {
  if (configuration.API_ENVIRONMENT !== 'LOCAL') return () => undefined;
  let queue: object[] = [];

  const flush = () => {
    const body = JSON.stringify(queue);
    queue = [];
    fetch(`${configuration.API_BASE_URL}/telemetry/${kind}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
    }).catch(() => undefined);
  };

  return (record) => {
    if (queue.push(record) === 1) setTimeout(flush, batchTime);
  };
}

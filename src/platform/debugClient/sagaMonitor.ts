import type { SagaMonitor } from 'redux-saga';

interface Step {
  name: string;
  startedAt: number;
}

export type ShowStep = (
  name: string,
  outcome: 'done' | 'failed' | 'abandoned',
  milliseconds: number,
  value?: unknown,
) => void;

/** The function name for effects that run one, such as `fork` and `call`. */
const calledName = (effect: unknown): string | undefined =>
  (effect as { payload?: { fn?: { name?: string } } } | undefined)?.payload?.fn?.name;

/** Reports each saga effect when it finishes. */
export function createSagaMonitor(show: ShowStep): SagaMonitor {
  const running = new Map<number, Step>();
  const end = (outcome: Parameters<ShowStep>[1]) => (effectId: number, value?: unknown) => {
    const step = running.get(effectId);
    if (!step) return;
    running.delete(effectId);
    show(step.name, outcome, Date.now() - step.startedAt, value);
  };
  return {
    effectTriggered: ({ effectId, effect }) => {
      const name = calledName(effect);
      if (name) running.set(effectId, { name, startedAt: Date.now() });
    },
    effectResolved: end('done'),
    effectRejected: end('failed'),
    effectCancelled: end('abandoned'),
  };
}

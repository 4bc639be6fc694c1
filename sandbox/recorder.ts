import { remembered, type World } from './world.ts';

/** Caps memory use in a long-running sandbox. */
const maxRecords = 5000;

const records = remembered(() => new Map<string, unknown[]>());

export const record = (world: World, kind: string, entries: readonly unknown[]) => {
  records(world).set(kind, [...recorded(world, kind), ...entries].slice(-maxRecords));
};

export const recorded = (world: World, kind: string): readonly unknown[] => records(world).get(kind) ?? [];

export const recordedKinds = (world: World) => [...records(world).keys()];

export const clearRecords = (world: World) => records(world).clear();

import { remembered, type World } from './world.ts';

/** A sandbox that runs for days keeps the latest records only. */
const kept = 5000;

const records = remembered(() => new Map<string, unknown[]>());

export const record = (world: World, kind: string, entries: readonly unknown[]) => {
  records(world).set(kind, [...recorded(world, kind), ...entries].slice(-kept));
};

export const recorded = (world: World, kind: string): readonly unknown[] => records(world).get(kind) ?? [];

export const recordedKinds = (world: World) => [...records(world).keys()];

export const forgetRecords = (world: World) => records(world).clear();

import type { World } from './world.ts';

export type FlagValues = Record<string, boolean>;

/** What the sandbox serves until it is told otherwise. A flag that is missing here reads false. */
const defaults: FlagValues = {
  'claim-status-tracker': true,
  'show-pharmacy-content-restricted-prime': true,
  'hide-pharmacy-tab-restricted': false,
  'show-pharmacy-programs': true,
  'show-pcp-view': true,
  'show-pharmacy-tab': true,
  'show-dashboard-search-bar': true,
  'recommended-clinical-review': true,
};

const createFlags = () => ({
  values: { ...defaults },
  /** Clients take a flag's change only with a higher version. */
  version: 1,
  listeners: new Set<() => void>(),
});

/** Outlives a reset: the clients that listen hear of it like of any other change. */
const states = new WeakMap<World, ReturnType<typeof createFlags>>();

const state = (world: World) => {
  const known = states.get(world) ?? createFlags();
  states.set(world, known);
  return known;
};

export const flagValues = (world: World): Readonly<FlagValues> => state(world).values;

export const setFlags = (world: World, changes: FlagValues) => {
  const flags = state(world);
  flags.values = { ...flags.values, ...changes };
  flags.version += 1;
  flags.listeners.forEach((tell) => tell());
};

export const resetFlags = (world: World) => {
  state(world).values = {};
  setFlags(world, defaults);
};

/** The flags as the vendor's client reads them. */
export const evaluatedFlags = (world: World) => {
  const { values, version } = state(world);
  const entries = Object.entries(values).map(([name, value]) => [
    name,
    { value, variation: value ? 0 : 1, version, flagVersion: version, trackEvents: false },
  ]);
  return JSON.stringify(Object.fromEntries(entries));
};

/** Returns how to stop listening. */
export const onFlagChange = (world: World, listener: () => void) => {
  const { listeners } = state(world);
  listeners.add(listener);
  return () => listeners.delete(listener);
};

import type { FeatureFlag } from '../src/core/analytics/featureFlags';

import type { World } from './world.ts';

export type FlagValues = Record<string, boolean>;

const defaults: FlagValues = {
  'claim-status-tracker': true,
  'show-pharmacy-content-restricted-prime': true,
  'hide-pharmacy-tab-restricted': false,
  'show-pharmacy-programs': true,
  'show-pcp-view': true,
  'show-pharmacy-tab': true,
  'show-dashboard-search-bar': false,
  'recommended-clinical-review': true,
} satisfies Record<FeatureFlag, boolean>;

const createFlags = () => ({
  values: { ...defaults },
  /** Clients only apply an update that has a higher version. */
  version: 1,
  listeners: new Set<() => void>(),
});

/** Survives a reset, so subscribed clients are notified of it like any other change. */
const states = new WeakMap<World, ReturnType<typeof createFlags>>();

const state = (world: World) => {
  const flags = states.get(world) ?? createFlags();
  states.set(world, flags);
  return flags;
};

export const flagValues = (world: World): Readonly<FlagValues> => state(world).values;

export const setFlags = (world: World, changes: FlagValues) => {
  const flags = state(world);
  flags.values = { ...flags.values, ...changes };
  flags.version += 1;
  flags.listeners.forEach((listener) => listener());
};

export const resetFlags = (world: World) => {
  state(world).values = {};
  setFlags(world, defaults);
};

interface Context {
  /** Absent before the sign-in. */
  user?: { hasPrime?: boolean };
}

/** A real service has rules, too. */
const rules: Partial<Record<string, (context: Context) => boolean>> = {
  'show-pharmacy-tab': ({ user }) => !!user,
  'show-pharmacy-content-restricted-prime': ({ user }) => !!user?.hasPrime,
};

/** Serializes the flags in the format the flag SDK expects. */
export const evaluatedFlags = (world: World, context: Context) => {
  const { values, version } = state(world);
  const entries = Object.entries(values).map(([name, isOn]) => {
    const value = isOn && (rules[name]?.(context) ?? true);
    return [name, { value, variation: value ? 0 : 1, version, flagVersion: version, trackEvents: false }];
  });
  return JSON.stringify(Object.fromEntries(entries));
};

/** Returns an unsubscribe function. */
export const onFlagChange = (world: World, listener: () => void) => {
  const { listeners } = state(world);
  listeners.add(listener);
  return () => listeners.delete(listener);
};

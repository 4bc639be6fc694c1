import { buildConfiguration } from '../config/build.ts';

export interface SandboxOptions {
  /** The only OAuth client allowed to sign members in. */
  clientId: string;
  /** The name of the cookie that carries the single-sign-on token. */
  ssoCookie: string;
  /** Directory of the web build. */
  siteFolder: string;
  now: () => number;
}

/** The options and state of one sandbox instance. */
export interface World extends SandboxOptions {
  readonly memory: Map<object, unknown>;
}

export const createWorld = (options: Partial<SandboxOptions> = {}): World => {
  const configuration = buildConfiguration(process.env);
  return {
    clientId: configuration.CLIENT_ID,
    ssoCookie: configuration.SSO_AUTH_COOKIE,
    siteFolder: 'dist',
    now: Date.now,
    ...options,
    memory: new Map(),
  };
};

/** Per-sandbox state, created on first use and kept until the sandbox is reset. */
export const remembered = <State>(create: (world: World) => State) => {
  const key = {};
  return (world: World): State => {
    if (!world.memory.has(key)) world.memory.set(key, create(world));
    return world.memory.get(key) as State;
  };
};

/** Like `remembered`, but keyed by member or plan (e.g. one member's messages). */
export const rememberedFor = <Subject extends object, State>(
  create: (subject: Subject, world: World) => State,
) => {
  const states = remembered(() => new Map<Subject, State>());
  return (world: World, subject: Subject): State => {
    const bySubject = states(world);
    if (!bySubject.has(subject)) bySubject.set(subject, create(subject, world));
    return bySubject.get(subject) as State;
  };
};

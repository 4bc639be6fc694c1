import { buildConfiguration } from '../config/build.ts';

export interface SandboxOptions {
  /** The one OAuth client that may sign members in. */
  clientId: string;
  /** The name of the cookie that carries the single-sign-on token. */
  ssoCookie: string;
  /** Where the browser build lies. */
  siteFolder: string;
  now: () => number;
}

/** One independent instance of everything the sandbox knows. */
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

/** What an area remembers: made at first use, kept until the sandbox is reset. */
export const remembered = <State>(create: (world: World) => State) => {
  const key = {};
  return (world: World): State => {
    if (!world.memory.has(key)) world.memory.set(key, create(world));
    return world.memory.get(key) as State;
  };
};

/** The same for each member or plan, such as the messages of one member. */
export const rememberedFor = <Subject extends object, State>(
  create: (subject: Subject, world: World) => State,
) => {
  const states = remembered(() => new Map<Subject, State>());
  return (world: World, subject: Subject): State => {
    const known = states(world);
    if (!known.has(subject)) known.set(subject, create(subject, world));
    return known.get(subject) as State;
  };
};

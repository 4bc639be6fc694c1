import type * as Client from './client';
import type { DebugClient } from './types';

/** Development only: the bundler strips this require from release builds. */
export const debugClient: DebugClient | undefined =
  __DEV__ && process.env.NODE_ENV !== 'test'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports
      (require('./client') as typeof Client).connectedClient
    : undefined;

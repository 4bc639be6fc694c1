import type * as Client from './client';
import type { DebugClient } from './types';

/** A release contains none of it: the bundler leaves out what only a development build requires. */
export const debugClient: DebugClient | undefined =
  __DEV__ && process.env.NODE_ENV !== 'test'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports
      (require('./client') as typeof Client).connectedClient
    : undefined;

/* eslint-disable no-console -- mirrors console output to the debug client */
import Reactotron from 'reactotron-react-native';
import { reactotronRedux } from 'reactotron-redux';

import { createSagaMonitor } from './sagaMonitor';
import type { DebugClient } from './types';

const client = Reactotron.configure({ name: 'Quillon' }).useReactNative().use(reactotronRedux()).connect();

const mirrorConsole = () => {
  const write = console.log;
  console.log = (...values: unknown[]) => {
    write(values);
    client.log?.(values);
  };
  Object.assign(console, { tron: client });
};

mirrorConsole();

export const connectedClient: DebugClient = {
  enhancer: client.createEnhancer(),
  sagaMonitor: createSagaMonitor((name, outcome, milliseconds, value) =>
    client.display({
      name: 'WORKFLOW',
      preview: `${name} ${outcome} (${milliseconds} ms)`,
      value,
      important: outcome === 'failed',
    }),
  ),
};

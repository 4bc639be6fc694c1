/* eslint-disable no-console -- a developer sees in one place what the application writes to the console */
import Reactotron from 'reactotron-react-native';
import { reactotronRedux } from 'reactotron-redux';

import type { DebugClient } from './types';
import { createWorkflowMonitor } from './workflowMonitor';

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
  sagaMonitor: createWorkflowMonitor((name, outcome, milliseconds, value) =>
    client.display({
      name: 'WORKFLOW',
      preview: `${name} ${outcome} (${milliseconds} ms)`,
      value,
      important: outcome === 'failed',
    }),
  ),
};

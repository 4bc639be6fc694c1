import type { StoreEnhancer } from '@reduxjs/toolkit';
import type { SagaMonitor } from 'redux-saga';

/** Shows a developer the store, the workflows and the console output while the application runs. */
export interface DebugClient {
  sagaMonitor: SagaMonitor;
  enhancer: StoreEnhancer;
}

import type { StoreEnhancer } from '@reduxjs/toolkit';
import type { SagaMonitor } from 'redux-saga';

/** Lets developers inspect the store, sagas and console output at runtime. */
export interface DebugClient {
  sagaMonitor: SagaMonitor;
  enhancer: StoreEnhancer;
}

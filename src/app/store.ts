import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { appSlice } from '@core/store/appSlice';
import { baseSlice } from '@core/store/baseSlice';
import { feedbackSlice } from '@core/store/feedbackSlice';
import { holdStore } from '@core/store/holder';
import type { ResourceLink } from '@core/store/resourceLink';
import { userSlice } from '@core/store/userSlice';

const pharmacy = (state = { resources: [] as ResourceLink[], hasPrime: false }) => state;

export const rootReducer = {
  app: appSlice.reducer,
  base: baseSlice.reducer,
  feedback: feedbackSlice.reducer,
  pharmacy,
  user: userSlice.reducer,
};

export const store = configureStore({ reducer: combineReducers(rootReducer) });

holdStore(store);

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

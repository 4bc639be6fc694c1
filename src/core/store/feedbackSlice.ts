import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface FeedbackSliceState {
  feedbackSessionStarted: boolean;
}

export const initialState: FeedbackSliceState = { feedbackSessionStarted: false };

export const feedbackSlice = createSlice({
  name: 'feedback',
  initialState,
  reducers: {
    setFeedbackSessionStarted: (state, { payload }: PayloadAction<boolean>) => {
      state.feedbackSessionStarted = payload;
    },
  },
});

export const { setFeedbackSessionStarted } = feedbackSlice.actions;

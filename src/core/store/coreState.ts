import type { AppSliceState } from './appSlice';
import type { BaseSliceState } from './baseSlice';
import type { FeedbackSliceState } from './feedbackSlice';
import type { ResourceLink } from './resources';
import type { UserSliceState } from './userSlice';

/** The part of the store that layers below the features may read. */
export interface CoreState {
  app: AppSliceState;
  base: BaseSliceState;
  feedback: FeedbackSliceState;
  user: UserSliceState;
  /** Owned by the pharmacy feature; its links also act as member permissions. */
  pharmacy: { resources: ResourceLink[]; medicationResources: ResourceLink[]; hasPrime: boolean };
}

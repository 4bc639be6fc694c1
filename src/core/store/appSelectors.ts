import type { CoreState } from './coreState';

export const isBottomTabBarVisibleSelector = ({ app }: Pick<CoreState, 'app'>) => app.bottomTabBar.isVisible;

export const isUserIdleSelector = ({ app }: Pick<CoreState, 'app'>) => app.fromInactivity;

export const isFeedbackSessionStartedSelector = ({ feedback }: Pick<CoreState, 'feedback'>) =>
  feedback.feedbackSessionStarted;

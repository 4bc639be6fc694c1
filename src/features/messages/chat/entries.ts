import { lazyScreen } from '@ui/navigation/lazyScreen';

export { ChatHost } from './ChatHost';

export const LiveChatNavigator = lazyScreen(
  async () => (await import('./LiveChatNavigator')).LiveChatNavigator,
);

export const PostChatSurvey = lazyScreen(async () => (await import('./LiveChatNavigator')).PostChatSurvey);

import { lazyScreen } from '@ui/navigation/lazyScreen';

import { loadChat } from './loadChat';

export { ChatHost } from './ChatHost';

export const LiveChatNavigator = lazyScreen(async () => (await loadChat()).LiveChatNavigator);

export const PostChatSurvey = lazyScreen(async () => (await loadChat()).PostChatSurvey);

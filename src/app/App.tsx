import { identifyFlagContext } from '@core/analytics/featureFlags';
import { initializeFeedbackManager } from '@core/analytics/feedback';
import { setupHttpClient, httpClient } from '@core/api/httpClient';
import { launchDarklyDeviceContext } from '@core/store/contextSelectors';
import { ChatHost } from '@features/messages/chat/entries';
import { prefetchBaseResources } from '@features/session/public';
import { AppColumn } from '@ui/components/AppColumn';
import { Toast } from '@ui/components/Toast';
import { LayerHost } from '@ui/overlay/Layer';
import { StatusBarStyle } from '@ui/theme/StatusBarStyle';

import { Providers } from './Providers';
import { RootNavigator } from './navigation/RootNavigator';
import { store } from './store';

// Not in an effect: the app can mount again during a session, which these would make anonymous.
setupHttpClient(httpClient);
prefetchBaseResources(store.dispatch);
void identifyFlagContext(launchDarklyDeviceContext);
initializeFeedbackManager();

export const App = () => (
  <Providers>
    <StatusBarStyle />
    <AppColumn>
      <RootNavigator />
      <ChatHost />
      <LayerHost />
      <Toast />
    </AppColumn>
  </Providers>
);

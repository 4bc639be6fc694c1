import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, type ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';

import { trackScreenView } from '@core/analytics/analytics';
import { identifyFlagContext } from '@core/analytics/featureFlags';
import { initializeFeedbackManager, toggleFeedbackIntercept } from '@core/analytics/feedback';
import { launchDarklyDeviceContext } from '@core/store/contextSelectors';
import { InactivityMonitor } from '@features/session/public';
import { hideSplashScreen } from '@platform/splashScreen';
import { ThemeProvider, useTheme } from '@ui/theme/ThemeProvider';

import { store } from './store';

/** Reports each change of the current screen to analytics and the feedback survey. */
function useRouteReports() {
  const container = useNavigationContainerRef<ParamListBase>();
  const current = useRef<string | undefined>(undefined);

  const onReady = useCallback(() => {
    current.current = container.getCurrentRoute()?.name;
    hideSplashScreen();
  }, [container]);

  const onStateChange = useCallback(() => {
    const name = container.getCurrentRoute()?.name;
    const previous = current.current;
    if (!name || name === previous) return;
    current.current = name;
    toggleFeedbackIntercept(name);
    trackScreenView(name, previous);
  }, [container]);

  return { ref: container, onReady, onStateChange };
}

function Navigation({ children }: { children: ReactNode }) {
  const reports = useRouteReports();
  const { baseBackgroundColor } = useTheme();
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: baseBackgroundColor } }),
    [baseBackgroundColor],
  );
  return (
    <NavigationContainer {...reports} theme={theme} documentTitle={{ enabled: false }}>
      <InactivityMonitor>{children}</InactivityMonitor>
    </NavigationContainer>
  );
}

export function Providers({ children }: { children: ReactNode }) {
  useEffect(() => {
    void identifyFlagContext(launchDarklyDeviceContext);
    initializeFeedbackManager();
  }, []);

  return (
    <StoreProvider store={store}>
      <ThemeProvider>
        <Navigation>{children}</Navigation>
      </ThemeProvider>
    </StoreProvider>
  );
}

import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, type ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';

import { trackScreenView } from '@core/analytics/analytics';
import { identifyFlagContext } from '@core/analytics/featureFlags';
import { initializeFeedbackManager, toggleFeedbackIntercept } from '@core/analytics/feedback';
import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { launchDarklyDeviceContext } from '@core/store/contextSelectors';
import { InactivityMonitor } from '@features/session/public';
import { hideSplashScreen } from '@platform/splashScreen';
import { ScreenViewContext } from '@ui/navigation/screenViews';
import { ThemeProvider, useTheme } from '@ui/theme/ThemeProvider';

import { store } from './store';

/** Returns a callback that tells analytics and the feedback survey about each change of screen. */
function useScreenViewReporter() {
  const current = useRef<string>(ROOT_ROUTE_NAMES.LOGIN);
  return useCallback((name: string) => {
    const previous = current.current;
    if (name === previous) return;
    current.current = name;
    toggleFeedbackIntercept(name);
    trackScreenView(name, previous);
  }, []);
}

function Navigation({ children }: { children: ReactNode }) {
  const reportScreenView = useScreenViewReporter();
  const { baseBackgroundColor } = useTheme();
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: baseBackgroundColor } }),
    [baseBackgroundColor],
  );
  return (
    <NavigationContainer onReady={hideSplashScreen} theme={theme} documentTitle={{ enabled: false }}>
      <ScreenViewContext value={reportScreenView}>
        <InactivityMonitor>{children}</InactivityMonitor>
      </ScreenViewContext>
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

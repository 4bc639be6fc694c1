import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState, type ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';

import { trackScreenView } from '@core/analytics/analytics';
import { toggleFeedbackIntercept } from '@core/analytics/feedback';
import { holdRootNavigation } from '@core/navigation/rootNavigation';
import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { InactivityMonitor, isSignedInSelector } from '@features/session/public';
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

const signedInState = {
  index: 1,
  routes: [{ name: ROOT_ROUTE_NAMES.LOGIN }, { name: ROOT_ROUTE_NAMES.BOTTOM_TAB }],
};

function Navigation({ children }: { children: ReactNode }) {
  const reportScreenView = useScreenViewReporter();
  // Android recreates the activity after a change of font size, and to free memory. The session goes on.
  const [initialState] = useState(() => (isSignedInSelector(store.getState()) ? signedInState : undefined));
  const { baseBackgroundColor } = useTheme();
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: baseBackgroundColor } }),
    [baseBackgroundColor],
  );
  return (
    <NavigationContainer
      ref={holdRootNavigation}
      initialState={initialState}
      onReady={hideSplashScreen}
      theme={theme}
      documentTitle={{ enabled: false }}
    >
      <ScreenViewContext value={reportScreenView}>
        <InactivityMonitor>{children}</InactivityMonitor>
      </ScreenViewContext>
    </NavigationContainer>
  );
}

export const Providers = ({ children }: { children: ReactNode }) => (
  <StoreProvider store={store}>
    <ThemeProvider>
      <Navigation>{children}</Navigation>
    </ThemeProvider>
  </StoreProvider>
);

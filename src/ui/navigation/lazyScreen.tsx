import { useNavigation } from '@react-navigation/native';
import { Component, lazy, Suspense, useEffect, useState, type ComponentType, type ReactNode } from 'react';

import { trackErrorEvent } from '@core/analytics/analytics';
import { isChatInProgress } from '@core/session/chat';
import { clearCaches } from '@core/session/memberData';
import { reloadIfOutdated } from '@platform/release';

import { BaseScreen } from '../components/BaseScreen';
import { ErrorScreen } from '../components/ErrorScreen';
import { LoadingScreen } from '../components/LoadingScreen';

/** Catches render errors as well as a failed download, so one broken area leaves the others usable. */
class ErrorBoundary extends Component<{ fallback: ReactNode; children: ReactNode }, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  componentDidCatch = (error: unknown) => trackErrorEvent(error);
  render = () => (this.state.failed ? this.props.fallback : this.props.children);
}

/** `isMissing`: the screen could not be downloaded, not even by a retry. */
function Failure({ isMissing, onRetry }: { isMissing: boolean; onRetry: () => void }) {
  // A reload would end a chat.
  useEffect(() => (isMissing && !isChatInProgress() ? reloadIfOutdated() : undefined), [isMissing]);
  // Below the tab navigator is the sign-in screen, which the back button must not lead to.
  const canGoBack = Boolean(useNavigation().getParent());
  return (
    <BaseScreen disableRefresh hideHeader={!canGoBack}>
      <ErrorScreen testID="screen-crashed" onRetry={onRetry} />
    </BaseScreen>
  );
}

/** A screen or navigator in its own chunk. On web the chunk is downloaded, which can be slow and can fail. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const loadOnce = async () => (loaded = await load());
  const createLazy = (): ComponentType<Props> =>
    lazy(async () => {
      try {
        return { default: await loadOnce() };
      } catch (error) {
        // React keeps the failure, so the next attempt needs a new component.
        pending = createLazy();
        throw error;
      }
    });
  let pending = createLazy();

  function LazyScreen(props: Props) {
    // Skip Suspense when the chunk is preloaded: React keeps a fallback on screen for at least 300 ms.
    const [{ Screen, attempt }, setState] = useState(() => ({ Screen: loaded ?? pending, attempt: 0 }));
    const retry = () => {
      // If the screen crashed on a cached response, it would crash on it again.
      if (loaded) clearCaches();
      setState({ Screen: loaded ?? pending, attempt: attempt + 1 });
    };
    return (
      <ErrorBoundary key={attempt} fallback={<Failure isMissing={attempt > 0 && !loaded} onRetry={retry} />}>
        <Suspense fallback={<LoadingScreen />}>
          <Screen {...props} />
        </Suspense>
      </ErrorBoundary>
    );
  }

  // A failed preload needs no handling: opening the screen loads it again and shows the error.
  return Object.assign(LazyScreen, { preload: () => void loadOnce().catch(() => undefined) });
}

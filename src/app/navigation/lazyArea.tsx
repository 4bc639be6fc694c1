import { useNavigation } from '@react-navigation/native';
import { Component, lazy, Suspense, useState, type ComponentType, type ReactNode } from 'react';

import { trackErrorEvent } from '@core/analytics/analytics';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

/** Also catches what fails in the area itself, so that the others go on. */
class CatchLoadError extends Component<{ fallback: ReactNode; children: ReactNode }, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  componentDidCatch = (error: unknown) => trackErrorEvent(error);
  render = () => (this.state.failed ? this.props.fallback : this.props.children);
}

function LoadFailure({ onRetry }: { onRetry: () => void }) {
  // Behind the tabs themselves lies the sign-in screen, which is no way back.
  const hasWayBack = Boolean(useNavigation().getParent());
  return (
    <BaseScreen disableRefresh hideHeader={!hasWayBack}>
      <ErrorScreen onRetry={onRetry} />
    </BaseScreen>
  );
}

/** In the browser an area's code comes over the network, so it can be slow and it can fail. */
export function lazyArea(load: () => Promise<ComponentType>) {
  let loaded: ComponentType | undefined;
  const fetchArea = async () => (loaded = await load());
  const make = () => lazy(async () => ({ default: await fetchArea() }));
  const first = make();

  function Area() {
    // Even an area that is there already would show the spinner, and a spinner stays for 300 ms at least.
    const [Loaded, setLoaded] = useState<ComponentType>(() => loaded ?? first);
    const [attempt, setAttempt] = useState(0);
    const retry = () => {
      setLoaded(() => make());
      setAttempt(attempt + 1);
    };
    return (
      <CatchLoadError key={attempt} fallback={<LoadFailure onRetry={retry} />}>
        <Suspense fallback={<LoadingScreen />}>
          <Loaded />
        </Suspense>
      </CatchLoadError>
    );
  }

  return Object.assign(Area, { preload: () => void fetchArea().catch(() => undefined) });
}

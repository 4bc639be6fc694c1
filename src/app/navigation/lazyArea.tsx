import { Component, lazy, Suspense, useState, type ComponentType, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

class CatchLoadError extends Component<{ fallback: ReactNode; children: ReactNode }, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  render = () => (this.state.failed ? this.props.fallback : this.props.children);
}

/** In the browser an area's code comes over the network, so it can be slow and it can fail. */
export function lazyArea(load: () => Promise<ComponentType>) {
  const make = () => lazy(async () => ({ default: await load() }));
  const first = make();

  function Area() {
    const { t } = useTranslation();
    const [Loaded, setLoaded] = useState(() => first);
    const [attempt, setAttempt] = useState(0);
    const retry = () => {
      setLoaded(() => make());
      setAttempt(attempt + 1);
    };
    const failure = (
      <BaseScreen disableRefresh>
        <ErrorScreen
          belowMessageContent={
            <Button buttonText={t('components.homeSectionError.tryAgain')} onPress={retry} mt="$4" />
          }
        />
      </BaseScreen>
    );
    return (
      <CatchLoadError key={attempt} fallback={failure}>
        <Suspense fallback={<LoadingScreen />}>
          <Loaded />
        </Suspense>
      </CatchLoadError>
    );
  }

  return Object.assign(Area, { preload: () => void load().catch(() => undefined) });
}

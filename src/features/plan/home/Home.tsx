import { useState } from 'react';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { readState } from '@core/store/storeRef';
import { homeApiLoadingSelector, homeDataFetchCompleteSelector } from '@core/store/userSelectors';
import { AfterFirstPaint } from '@ui/components/AfterFirstPaint';
import { BaseScreen } from '@ui/components/BaseScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { DashboardEffects } from './components/DashboardEffects';
import { DashboardSections } from './components/DashboardSections';
import { Greeting } from './components/Greeting';
import { LiveChatButton } from './components/LiveChatButton';
import { PaperlessOffer } from './components/PaperlessOffer';
import { useSwallowBackKey } from './useSwallowBackKey';

/** The dashboard: the selected plan at a glance. */
export function Home({ route }: ScreenProps<'Dashboard'>) {
  // During a plan switch the links are still the previous plan's, so nothing may be requested or shown.
  const isPlanLoading = useAppSelector(homeApiLoadingSelector);
  // A returning member sees the cached sections at once. On a first visit there is nothing to show yet.
  const [isFirstVisit] = useState(() => !homeDataFetchCompleteSelector(readState()));

  useSwallowBackKey();

  return (
    <>
      {!isPlanLoading && (
        <AfterFirstPaint>
          <PaperlessOffer isAccepted={route.params?.enrollPaperless === true} />
        </AfterFirstPaint>
      )}
      <BaseScreen hideHeader disableRefresh>
        <Greeting />
        {isPlanLoading ? (
          <LoadingScreen />
        ) : (
          <AfterFirstPaint isEnabled={isFirstVisit}>
            <DashboardSections />
          </AfterFirstPaint>
        )}
      </BaseScreen>
      {!isPlanLoading && <LiveChatButton />}
      <DashboardEffects />
    </>
  );
}

import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { homeApiLoadingSelector } from '@core/store/userSelectors';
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
        {isPlanLoading ? <LoadingScreen /> : <DashboardSections />}
      </BaseScreen>
      {!isPlanLoading && <LiveChatButton />}
      <DashboardEffects />
    </>
  );
}

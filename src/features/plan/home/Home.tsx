import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { identifyFlagContext } from '@core/analytics/featureFlags';
import { useFeedbackManager } from '@core/analytics/feedback';
import type { ScreenProps } from '@core/navigation/routes';
import { launchDarklyUserContext } from '@core/store/contextSelectors';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { homeApiLoadingSelector } from '@core/store/userSelectors';
import { fetchHomeData, resetPlanSelection } from '@core/store/userSlice';
import { BaseScreen } from '@ui/components/BaseScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { DashboardSections } from './components/DashboardSections';
import { Greeting } from './components/Greeting';
import { LiveChatButton } from './components/LiveChatButton';
import { PaperlessOffer } from './components/PaperlessOffer';
import { useSwallowBackKey } from './useSwallowBackKey';

/** The dashboard: the selected plan at a glance. */
export function Home({ route }: ScreenProps<'Dashboard'>) {
  const dispatch = useAppDispatch();
  // During a plan switch the links are still the previous plan's, so nothing may be requested or shown.
  const isPlanLoading = useAppSelector(homeApiLoadingSelector);
  const flagContext = useAppSelector(launchDarklyUserContext);
  const { startFeedbackSession } = useFeedbackManager();

  useSwallowBackKey();

  useFocusEffect(
    useCallback(() => {
      // A plan switch keeps running if the member leaves early; its result is handled here.
      if (isPlanLoading) return;
      dispatch(resetPlanSelection());
      dispatch(fetchHomeData());
    }, [dispatch, isPlanLoading]),
  );

  useEffect(startFeedbackSession, [startFeedbackSession]);

  useEffect(() => {
    void identifyFlagContext(flagContext);
  }, [flagContext]);

  return (
    <>
      {!isPlanLoading && <PaperlessOffer isAccepted={route.params?.enrollPaperless === true} />}
      <BaseScreen hideHeader disableRefresh>
        <Greeting />
        {isPlanLoading ? <LoadingScreen /> : <DashboardSections />}
      </BaseScreen>
      {!isPlanLoading && <LiveChatButton />}
    </>
  );
}

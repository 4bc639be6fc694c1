import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { identifyFlagContext } from '@core/analytics/featureFlags';
import { useFeedbackManager } from '@core/analytics/feedback';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { launchDarklyUserContext } from '@core/store/contextSelectors';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import {
  allPlansSelector,
  homeApiLoadingSelector,
  selectedPlanSelector,
  userFirstNameSelector,
} from '@core/store/userSelectors';
import { fetchHomeData, resetPlanSelection } from '@core/store/userSlice';
import { BaseScreen } from '@ui/components/BaseScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { GreetingBar } from './GreetingBar';
import { PlanLine } from './PlanLine';
import { useSwallowBackKey } from './useSwallowBackKey';

export function Home() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const firstName = useAppSelector(userFirstNameSelector);
  const plan = useAppSelector(selectedPlanSelector);
  const isPlanLoading = useAppSelector(homeApiLoadingSelector);
  const hasSeveralPlans = useAppSelector(allPlansSelector).length > 1;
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
    <BaseScreen hideHeader disableRefresh>
      <GreetingBar
        greeting={t('screens.home.hello', { name: firstName })}
        onAccountPress={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.ACCOUNT)}
      />
      {plan && (
        <PlanLine
          plan={plan}
          onPress={
            hasSeveralPlans ? () => navigation.navigate(DASHBOARD_ROUTE_NAMES.PLAN_SELECTION) : undefined
          }
        />
      )}
      {isPlanLoading && <LoadingScreen />}
    </BaseScreen>
  );
}

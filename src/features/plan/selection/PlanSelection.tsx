import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { resetAllStores } from '@core/api/requestStore';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { PLAN_STATUS, type PlanRecord } from '@core/store/member';
import {
  currentPlansSelector,
  pastPlansSelector,
  planSwitchErrorSelector,
  planSwitchLoadingSelector,
  planSwitchSuccessSelector,
  selectedPlanSelector,
} from '@core/store/userSelectors';
import { updateSelectedPlan } from '@core/store/userSlice';
import { LogoutButton } from '@features/settings/menu/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { useScreenBack } from '@ui/navigation/useScreenBack';

import { PlanGroup } from './PlanGroup';

/** Until a switch has ended, any other screen would mix the data of two plans. */
function useBlockLeaving(isSwitching: boolean) {
  const navigation = useAppNavigation();
  useScreenBack(isSwitching, () => undefined);
  useEffect(() => {
    // A prevented swipe on iOS still uncovers the dashboard for a moment.
    navigation.setOptions({ gestureEnabled: !isSwitching });
  }, [isSwitching, navigation]);
}

export function PlanSelection() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const currentPlans = useAppSelector(currentPlansSelector);
  const pastPlans = useAppSelector(pastPlansSelector);
  const selectedPlan = useAppSelector(selectedPlanSelector);
  const isSwitching = useAppSelector(planSwitchLoadingSelector);
  const hasFailed = useAppSelector(planSwitchErrorSelector);
  const hasSwitched = useAppSelector(planSwitchSuccessSelector);
  // After a switch, the list would flash before the dashboard shows.
  const isLoading = isSwitching || hasSwitched;
  const [lastChosen, setLastChosen] = useState(selectedPlan);

  useBlockLeaving(isSwitching);

  useEffect(() => {
    if (hasSwitched) navigation.popTo(DASHBOARD_ROUTE_NAMES.DASHBOARD);
  }, [hasSwitched, navigation]);

  const choose = (plan: PlanRecord) => {
    setLastChosen(plan);
    dispatch(updateSelectedPlan(plan));
    resetAllStores();
  };

  const retry = () => {
    const plan = lastChosen ?? currentPlans[0] ?? pastPlans[0];
    if (plan) choose(plan);
  };

  const groups = { selectedPlan: selectedPlan ?? currentPlans[0] ?? null, onSelection: choose };

  return (
    <BaseScreen screenTitle={t('screens.planSelection.title')} showBackButton={!isLoading} disableRefresh>
      {isLoading && (
        <>
          <LoadingScreen testID="plan-selection-loading" />
          <LogoutButton />
        </>
      )}
      {hasFailed && (
        <ErrorScreen
          heading={t('screens.planSelection.error.heading')}
          text={t('screens.planSelection.error.message')}
          testID="plan-selection-error"
          belowMessageContent={
            <Button
              buttonText={t('screens.planSelection.error.tryAgain')}
              onPress={retry}
              mt={50}
              alignSelf="stretch"
            />
          }
        />
      )}
      {!isLoading && !hasFailed && currentPlans.length > 0 && (
        <PlanGroup
          {...groups}
          plans={currentPlans}
          group={PLAN_STATUS.CURRENT}
          testID="plan-group--current-plans"
        />
      )}
      {!isLoading && !hasFailed && pastPlans.length > 0 && (
        <PlanGroup {...groups} plans={pastPlans} group={PLAN_STATUS.PAST} testID="plan-group--past-plans" />
      )}
    </BaseScreen>
  );
}

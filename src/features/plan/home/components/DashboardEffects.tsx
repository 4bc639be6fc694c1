import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useFeedbackManager } from '@core/analytics/feedback';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { homeDataFetchCompleteSelector } from '@core/store/userSelectors';
import { fetchHomeData, resetPlanSelection } from '@core/store/userSlice';
import { AfterFirstPaint } from '@ui/components/AfterFirstPaint';

function Effects() {
  const dispatch = useAppDispatch();
  const { startFeedbackSession } = useFeedbackManager();

  useFocusEffect(
    useCallback(() => {
      dispatch(resetPlanSelection());
      dispatch(fetchHomeData());
    }, [dispatch]),
  );

  useEffect(startFeedbackSession, [startFeedbackSession]);

  return null;
}

/**
 * The dashboard's background work, in its own component so that its store subscriptions don't re-render the
 * screen. On a plan's first visit it starts right away, because a section is waiting for its request.
 */
export function DashboardEffects() {
  const isReturning = useAppSelector(homeDataFetchCompleteSelector);
  return (
    <AfterFirstPaint isEnabled={isReturning}>
      <Effects />
    </AfterFirstPaint>
  );
}

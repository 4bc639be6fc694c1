import { useEffect } from 'react';

import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { updateBottomTabVisible } from '@core/store/appSlice';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';

/**
 * Hides the bottom tab bar while mounted. Also re-hides it when the flag changes, because closing a screen on
 * top shows the bar again while the screen below still needs it hidden.
 */
export const HideTabBar = () => {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(isBottomTabBarVisibleSelector);

  useEffect(() => {
    dispatch(updateBottomTabVisible({ isVisible: false }));
  }, [dispatch, isVisible]);

  useEffect(
    () => () => {
      dispatch(updateBottomTabVisible({ isVisible: true }));
    },
    [dispatch],
  );
  return null;
};

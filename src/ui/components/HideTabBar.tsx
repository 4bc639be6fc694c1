import { useEffect } from 'react';

import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { updateBottomTabVisible } from '@core/store/appSlice';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';

/**
 * Keeps the bottom tab bar away as long as it is mounted. It also answers a change of the flag: a screen on top
 * that closes shows the bar again, and the screen below still wants it hidden.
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

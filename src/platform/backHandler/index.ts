import { BackHandler } from 'react-native';

import { backHandlers } from './backHandlers';

/**
 * Calls `onBack` instead of navigating back, until the returned function is called. The handler that was added last
 * goes first. Native modals don't need one: Android passes them its back key.
 */
export function addBackHandler(onBack: () => void): () => void {
  const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  const unlist = backHandlers.add(onBack);
  return () => {
    remove();
    unlist();
  };
}

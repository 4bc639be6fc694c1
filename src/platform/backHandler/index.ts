import { BackHandler } from 'react-native';

import { backHandlers } from './backHandlers';

/**
 * Calls `onBack` instead of navigating back, until the returned function is called. The handler that was added last
 * goes first. While a native modal is open, Android passes its back key to the modal only.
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

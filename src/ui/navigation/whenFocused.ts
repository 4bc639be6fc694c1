import type { AppNavigation } from '@core/navigation/routes';

/**
 * Calls `navigate` now or, while another screen covers this one, once that has been closed: navigating from a covered
 * screen would close the other.
 */
export function whenFocused(
  navigation: Pick<AppNavigation, 'isFocused' | 'addListener'>,
  navigate: () => void,
): void {
  if (navigation.isFocused()) return navigate();
  const removeListener = navigation.addListener('focus', () => {
    removeListener();
    navigate();
  });
}

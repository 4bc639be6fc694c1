import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { randomUUID } from 'expo-crypto';
import { useCallback, useEffect, useState } from 'react';

import type { AppNavigation } from '@core/navigation/routes';

import { MESSAGE_CENTER_ROUTE_NAMES } from '../routes';

const noticeTime = 5000;

/** Whether another stack's screen covers this one, like the survey that opens after a chat. */
function useIsInterrupted() {
  const { key } = useRoute();
  const isOnTop = useNavigationState(({ routes, index }) => routes[index].key === key);
  return !useIsFocused() && isOnTop;
}

/** A success message that hides itself. Showing one again, or uncovering it, restarts its timer. */
export function useNotice() {
  const [notice, setNotice] = useState<{ text: string }>();
  const showNotice = useCallback((text?: string) => setNotice(text ? { text } : undefined), []);
  const isInterrupted = useIsInterrupted();
  useEffect(() => {
    if (!notice || isInterrupted) return undefined;
    const timer = setTimeout(() => setNotice(undefined), noticeTime);
    return () => clearTimeout(timer);
  }, [notice, isInterrupted]);
  return { notice: notice?.text, showNotice };
}

/** Goes back to the message list, which shows the notice if there is one. */
export const returnToList = (navigation: Pick<AppNavigation, 'navigate'>, toastMessage?: string): void =>
  navigation.navigate(MESSAGE_CENTER_ROUTE_NAMES.MESSAGE_CENTER_ENTRY, {
    toastMessage,
    toastMessageUID: randomUUID(),
  });

import { randomUUID } from 'expo-crypto';
import { useCallback, useEffect, useState } from 'react';

import type { AppNavigation } from '@core/navigation/routes';

import { MESSAGE_CENTER_ROUTE_NAMES } from '../routes';

const noticeTime = 5000;

/** A success message that hides itself. Showing one again restarts its timer. */
export function useNotice() {
  const [notice, setNotice] = useState<{ text: string }>();
  const showNotice = useCallback((text?: string) => setNotice(text ? { text } : undefined), []);
  useEffect(() => {
    const timer = notice && setTimeout(() => setNotice(undefined), noticeTime);
    return () => clearTimeout(timer);
  }, [notice]);
  return { notice: notice?.text, showNotice };
}

/** Goes back to the message list, which shows the notice if there is one. */
export const returnToList = (navigation: Pick<AppNavigation, 'navigate'>, toastMessage?: string): void =>
  navigation.navigate(MESSAGE_CENTER_ROUTE_NAMES.MESSAGE_CENTER_ENTRY, {
    toastMessage,
    toastMessageUID: randomUUID(),
  });

import { useCallback, useEffect, useMemo } from 'react';
import { useColorScheme } from 'react-native';

import type { RouteName } from '@core/navigation/routes';
import { isFeedbackSessionStartedSelector } from '@core/store/appSelectors';
import { feedbackContextSelector } from '@core/store/contextSelectors';
import { setFeedbackSessionStarted } from '@core/store/feedbackSlice';
import { useAppSelector } from '@core/store/hooks';
import { dispatchAction, readState } from '@core/store/storeRef';
import { configuration } from '@platform/configuration';
import {
  initialize,
  setCustomAppearance,
  setCustomParameters,
  setIntercept,
  showForm,
} from '@platform/feedbackClient';

import { AppMonitoringUtils } from './monitoring';

/** Screens where surveys are suppressed: sign-in, chat, payment and third-party pages. */
const interceptOffRoutes = new Set<string>([
  'PreChatForm',
  'LiveChat',
  'PreChat',
  'SsoWebView',
  'Login',
  'PostChatSurvey',
  'TokenRefreshFail',
  'Payments',
  'Fennory',
] satisfies RouteName[]);

const reportFailure = (text: string) => (failure: unknown) =>
  AppMonitoringUtils.logError(`${text}: ${failure instanceof Error ? failure.message : String(failure)}`, 0);

export function initializeFeedbackManager(): void {
  initialize(configuration.MEDALLIA_API_KEY)
    .then(() => setIntercept(false))
    .catch(reportFailure('Medallia init failed'));
}

export const toggleFeedbackIntercept = (routeName: string): void =>
  setIntercept(!interceptOffRoutes.has(routeName));

function endFeedbackSession(): void {
  setCustomParameters({ isLoggedIn: false });
  dispatchAction(setFeedbackSessionStarted(false));
  setIntercept(false);
}

function showFeedbackForm(): void {
  showForm(configuration.MEDALLIA_FEEDBACK_SURVEY_ID).catch(reportFailure('Medallia show form failed'));
}

/** A feedback session runs from the first home screen after sign-in to sign-out. */
export function useFeedbackManager() {
  const scheme = useColorScheme();
  const context = useAppSelector(feedbackContextSelector);

  useEffect(() => setCustomAppearance(scheme === 'light' || scheme === 'dark' ? scheme : 'none'), [scheme]);

  const startFeedbackSession = useCallback(() => {
    // Read the flag at call time, so two screens mounting together don't both send the parameters.
    if (isFeedbackSessionStartedSelector(readState()) || !context.isLoggedIn) return;
    setCustomParameters(context);
    dispatchAction(setFeedbackSessionStarted(true));
    setIntercept(true);
  }, [context]);

  return useMemo(
    () => ({ startFeedbackSession, endFeedbackSession, showFeedbackForm }),
    [startFeedbackSession],
  );
}

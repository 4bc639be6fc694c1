import type { ReactNode } from 'react';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import type { usePreferences } from '../preferences/usePreferences';

interface PreferencesContentProps {
  preferences: ReturnType<typeof usePreferences>;
  errorHeading: string;
  errorText: string;
  /** "-loading" or "-error" is appended. */
  testID: string;
  children: ReactNode;
}

/** Renders its children once the preferences have loaded. */
export function PreferencesContent({
  preferences,
  errorHeading,
  errorText,
  testID,
  children,
}: PreferencesContentProps) {
  if (preferences.loading) return <LoadingScreen testID={`${testID}-loading`} />;
  if (!preferences.error) return children;
  return (
    <ErrorScreen
      heading={errorHeading}
      text={errorText}
      testID={`${testID}-error`}
      onRetry={preferences.reread}
    />
  );
}

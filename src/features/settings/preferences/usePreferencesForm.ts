import { useEffect, useRef } from 'react';

import { trackPreferenceUpdatedEvent } from '@core/analytics/analytics';
import { useAppNavigation } from '@core/navigation/routes';
import { createPlanGuard } from '@core/session/generations';

import { useSettingsForm } from '../components/useSettingsForm';

import type { PreferencesUpdate } from './types';
import { useRereadPreferences, useSavePreferences } from './usePreferences';

interface PreferencesFormOptions {
  category: Parameters<typeof trackPreferenceUpdatedEvent>[0];
  /** What "Save" posts. Undefined while there is nothing to save. */
  update: PreferencesUpdate | undefined;
  /** Runs after a confirmed success. */
  onSaved?: () => void;
}

/** The form of a screen that posts some of the preferences and then goes back. */
export function usePreferencesForm({ category, update, onSaved }: PreferencesFormOptions) {
  const navigation = useAppNavigation();
  const savePreferences = useSavePreferences();
  const reread = useRereadPreferences();

  /** Set while the last save has failed: tells whether its plan is still selected. */
  const stillSamePlan = useRef<() => boolean>(undefined);

  // Perhaps only the response was lost. Reloading earlier would hide the form.
  useEffect(
    () => () => {
      if (stillSamePlan.current?.()) reread();
    },
    [reread],
  );

  const handleSavingChanges = async () => {
    trackPreferenceUpdatedEvent(category);
    const result = update && (await savePreferences(update));
    stillSamePlan.current = result?.status === 'failed' ? createPlanGuard() : undefined;
    return result;
  };

  return useSettingsForm({
    canSave: update !== undefined,
    send: handleSavingChanges,
    onSaved: () => {
      onSaved?.();
      navigation.goBack();
    },
  });
}

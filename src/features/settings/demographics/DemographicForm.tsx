import { useEffect, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { Column } from '@ui/primitives/Box';

import { SettingsForm } from '../components/SettingsForm';
import type { PreferencesUpdate } from '../preferences/types';
import { usePreferencesForm } from '../preferences/usePreferencesForm';

import { useDemographicDataStore } from './demographicDataStore';

interface DemographicFormProps {
  title: string;
  role: 'group' | 'radiogroup';
  /** Undefined while there is nothing to save. */
  update: PreferencesUpdate | undefined;
  onSaved: () => void;
  children: ReactNode;
}

/** The screen around the race or ethnicity rows. */
export function DemographicForm({ title, role, update, onSaved, children }: DemographicFormProps) {
  const { t } = useTranslation();
  const form = usePreferencesForm({
    category: ANALYTICS_PREFERENCE_CATEGORIES.DEMOGRAPHICS,
    update,
    onSaved,
  });
  const { error } = form.confirmation;
  // Otherwise the member would return from a failed save to the success message of an earlier one.
  useEffect(() => {
    if (error) useDemographicDataStore.getState().setBannerVisibility(false);
  }, [error]);
  return (
    <SettingsForm
      form={form}
      screenTitle={title}
      saveLabel={t('screens.demographicData.save')}
      cancelLabel={t('screens.demographicData.cancel')}
    >
      <Column role={role} aria-label={title}>
        {children}
      </Column>
    </SettingsForm>
  );
}

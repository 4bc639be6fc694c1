import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { Column } from '@ui/primitives/Box';

import { RadioButtonItem } from '../components/RadioButtonItem';
import { SettingsForm } from '../components/SettingsForm';
import { buildEthnicityRequest } from '../preferences/requests';
import { usePreferencesForm } from '../preferences/usePreferencesForm';

import { ETHNICITY_CODES, getNameByCode } from './codes';
import { useDemographicDataStore, useDemographics } from './demographicDataStore';

export function DemographicEthnicityOptions() {
  const { t } = useTranslation();
  const onFile = useDemographics().ethnic.find((code) => ETHNICITY_CODES.includes(code));
  const [draft, setDraft] = useState<string>();
  const chosen = draft ?? onFile ?? '';
  const form = usePreferencesForm({
    category: ANALYTICS_PREFERENCE_CATEGORIES.DEMOGRAPHICS,
    update: draft ? buildEthnicityRequest(draft) : undefined,
    onSaved: () => useDemographicDataStore.getState().setEthnicityList([chosen]),
  });
  const title = t('screens.demographicData.ethnicity');

  return (
    <SettingsForm
      form={form}
      screenTitle={title}
      saveLabel={t('screens.demographicData.save')}
      cancelLabel={t('screens.demographicData.cancel')}
    >
      <Column role="radiogroup" aria-label={title}>
        {ETHNICITY_CODES.map((code) => (
          <RadioButtonItem
            key={code}
            label={getNameByCode(code, t)}
            selectedItem={getNameByCode(chosen, t)}
            onChange={() => setDraft(code)}
            testId={`ethnicity-row-${getNameByCode(code, t)}`}
          />
        ))}
      </Column>
    </SettingsForm>
  );
}

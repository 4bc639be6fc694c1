import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { Column } from '@ui/primitives/Box';

import CheckableItem from '../components/CheckableItem';
import { SettingsForm } from '../components/SettingsForm';
import { buildRacesRequest } from '../preferences/requests';
import { usePreferencesForm } from '../preferences/usePreferencesForm';

import { getNameByCode, RACE_CODES, racesToSave, toggleRace } from './codes';
import { useDemographicDataStore, useDemographics } from './demographicDataStore';

export function RaceOptions() {
  const { t } = useTranslation();
  const [onFile] = useState(useDemographics().races);
  const [draft, setDraft] = useState<string[]>();
  const checked = draft ?? onFile.filter((code) => RACE_CODES.includes(code));
  const codes = racesToSave(checked, onFile);
  const form = usePreferencesForm({
    category: ANALYTICS_PREFERENCE_CATEGORIES.DEMOGRAPHICS,
    update: draft?.length ? buildRacesRequest(codes) : undefined,
    onSaved: () => useDemographicDataStore.getState().setRaceList(codes),
  });
  const title = t('screens.demographicData.race');

  return (
    <SettingsForm
      form={form}
      screenTitle={title}
      saveLabel={t('screens.demographicData.save')}
      cancelLabel={t('screens.demographicData.cancel')}
    >
      <Column role="group" aria-label={title}>
        {RACE_CODES.map((code) => (
          <CheckableItem
            key={code}
            isDividerEnabled
            text={getNameByCode(code, t)}
            testID={getNameByCode(code, t)}
            selected={code}
            isChecked={checked.includes(code)}
            onPress={() => setDraft(toggleRace(checked, code))}
          />
        ))}
      </Column>
    </SettingsForm>
  );
}

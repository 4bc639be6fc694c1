import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import CheckableItem from '../components/CheckableItem';
import { DemographicForm } from '../demographics/DemographicForm';
import { getNameByCode, RACE_CODES, racesToSave, toggleRace } from '../demographics/codes';
import { useDemographicDataStore, useDemographics } from '../demographics/demographicDataStore';
import { buildRacesRequest } from '../preferences/requests';

export function RaceOptions() {
  const { t } = useTranslation();
  const [onFile] = useState(useDemographics().races);
  const [draft, setDraft] = useState<string[]>();
  const checked = draft ?? onFile.filter((code) => RACE_CODES.includes(code));
  const codes = racesToSave(checked, onFile);

  return (
    <DemographicForm
      title={t('screens.demographicData.race')}
      role="group"
      update={draft?.length ? buildRacesRequest(codes) : undefined}
      onSaved={() => useDemographicDataStore.getState().setRaceList(codes)}
    >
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
    </DemographicForm>
  );
}

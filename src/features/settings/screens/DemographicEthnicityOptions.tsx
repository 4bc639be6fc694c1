import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { RadioButtonItem } from '../components/RadioButtonItem';
import { DemographicForm } from '../demographics/DemographicForm';
import { ETHNICITY_CODES, getNameByCode } from '../demographics/codes';
import { useDemographicDataStore, useDemographics } from '../demographics/demographicDataStore';
import { buildEthnicityRequest } from '../preferences/requests';

export function DemographicEthnicityOptions() {
  const { t } = useTranslation();
  const onFile = useDemographics().ethnic.find((code) => ETHNICITY_CODES.includes(code));
  const [draft, setDraft] = useState<string>();
  const chosen = draft ?? onFile ?? '';

  return (
    <DemographicForm
      title={t('screens.demographicData.ethnicity')}
      role="radiogroup"
      update={draft ? buildEthnicityRequest(draft) : undefined}
      onSaved={() => useDemographicDataStore.getState().setEthnicityList([chosen])}
    >
      {ETHNICITY_CODES.map((code) => (
        <RadioButtonItem
          key={code}
          label={getNameByCode(code, t)}
          selectedItem={getNameByCode(chosen, t)}
          onChange={() => setDraft(code)}
          testId={`ethnicity-row-${getNameByCode(code, t)}`}
        />
      ))}
    </DemographicForm>
  );
}

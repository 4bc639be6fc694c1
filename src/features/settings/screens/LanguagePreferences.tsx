import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';

import { PreferencesContent } from '../components/PreferencesContent';
import { RadioButtonItem } from '../components/RadioButtonItem';
import { SettingsForm } from '../components/SettingsForm';
import LanguagePreferencesHeader from '../language/LanguagePreferencesHeader';
import { languageCodeOf, languages } from '../language/languages';
import { buildLanguageRequest } from '../preferences/requests';
import { languagePreferencesSelector } from '../preferences/selectors';
import { usePreferences } from '../preferences/usePreferences';
import { usePreferencesForm } from '../preferences/usePreferencesForm';

const groups = [
  { use: 'written', title: 'screens.languagePreferences.docsEmailText' },
  { use: 'spoken', title: 'screens.languagePreferences.phoneCalls' },
] as const;

/** The languages in which the insurer writes and calls. The app itself follows the device's language. */
export function LanguagePreferences() {
  const { t } = useTranslation();
  const preferences = usePreferences();
  const { spokenLanguage, writtenLanguage } = languagePreferencesSelector(preferences);
  const [draft, setDraft] = useState<{ spoken: string; written: string }>();
  const chosen = draft ?? {
    spoken: languageCodeOf(spokenLanguage),
    written: languageCodeOf(writtenLanguage),
  };
  const form = usePreferencesForm({
    category: ANALYTICS_PREFERENCE_CATEGORIES.LANGUAGE,
    update: draft?.spoken && draft.written ? buildLanguageRequest(draft.spoken, draft.written) : undefined,
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.account.languagePreferences')}
      saveLabel={t('screens.languagePreferences.save')}
      onRefresh={preferences.reread}
    >
      <PreferencesContent
        preferences={preferences}
        errorHeading={t('screens.languagePreferences.troubleLoadingPreferences')}
        errorText={t('screens.languagePreferences.errorDescription')}
        testID="language"
      >
        <LanguagePreferencesHeader />
        <Column pb={24}>
          {groups.map(({ use, title }) => (
            <Column key={use}>
              <Subheading px={20} pt={24} pb={8}>
                {t(title)}
              </Subheading>
              <Column
                role="radiogroup"
                aria-label={t(title)}
                borderTopWidth={1}
                borderColor="$cardBorderColor"
              >
                {languages.map(({ code, label }) => (
                  <RadioButtonItem
                    key={code}
                    label={t(label)}
                    selectedItem={code === chosen[use] ? t(label) : undefined}
                    onChange={() => setDraft({ ...chosen, [use]: code })}
                    testId={`language-preferences-${use}-${t(label)}`}
                  />
                ))}
              </Column>
            </Column>
          ))}
        </Column>
      </PreferencesContent>
    </SettingsForm>
  );
}

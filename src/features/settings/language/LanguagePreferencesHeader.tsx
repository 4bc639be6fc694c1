import { useTranslation } from 'react-i18next';

import { ChatPicture } from '@ui/pictures/ChatPicture';

import { SettingsIntro } from '../components/SettingsIntro';

export default function LanguagePreferencesHeader() {
  const { t } = useTranslation();
  return (
    <SettingsIntro
      testID="language-preferences-header"
      textTestID="language-preferences"
      picture={<ChatPicture width={120} height={120} testID="message-bubble-image" />}
      title={t('screens.languagePreferences.letsTalk')}
      description={t('screens.languagePreferences.chooseLanguage')}
    />
  );
}

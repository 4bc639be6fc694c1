import { registerTexts } from '@resources/i18n';
import { settingsComponentTexts } from '@resources/translations/components/settings';
import { contactInformationTexts } from '@resources/translations/screens/contactInformation';
import { liveChatTexts } from '@resources/translations/screens/liveChat';
import { settingsTexts } from '@resources/translations/screens/settings';
import '@ui/controlTexts';

registerTexts({
  screens: { ...settingsTexts, ...contactInformationTexts, ...liveChatTexts },
  components: settingsComponentTexts,
});

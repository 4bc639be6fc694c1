import { registerTexts } from '@resources/i18n';
import { mapsComponentTexts } from '@resources/translations/components/maps';
import { settingsComponentTexts } from '@resources/translations/components/settings';
import { contactInformationTexts } from '@resources/translations/screens/contactInformation';
import { liveChatTexts } from '@resources/translations/screens/liveChat';
import { settingsTexts } from '@resources/translations/screens/settings';
import '@ui/controlTexts';

registerTexts({
  screens: { ...settingsTexts, ...contactInformationTexts, ...liveChatTexts },
  // The address helpers in `core/utils/location` read the map's texts.
  components: { ...settingsComponentTexts, ...mapsComponentTexts },
});

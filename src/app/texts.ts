import { registerTexts } from '@resources/i18n';
import { generalComponentTexts } from '@resources/translations/components/general';
import { globalTextsInUse } from '@resources/translations/global/inUse';
import { navigationTexts } from '@resources/translations/navigation';
import { sessionTexts } from '@resources/translations/screens/session';

/** The texts needed before any area is opened. An area registers its own texts when it loads. */
registerTexts({
  global: globalTextsInUse,
  navigation: navigationTexts,
  screens: sessionTexts,
  components: generalComponentTexts,
});

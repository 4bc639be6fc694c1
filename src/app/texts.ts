import { registerTexts } from '@resources/i18n';
import { generalComponentTexts } from '@resources/translations/components/general';
import { controlTexts } from '@resources/translations/controls';
import { globalTextsInUse } from '@resources/translations/global/inUse';
import { navigationTexts } from '@resources/translations/navigation';
import { sessionTexts } from '@resources/translations/screens/session';

/** The texts needed until the tabs have loaded; `memberTexts.ts` adds the others. */
registerTexts({
  controls: controlTexts,
  global: globalTextsInUse,
  navigation: navigationTexts,
  screens: sessionTexts,
  components: generalComponentTexts,
});

import { registerTexts } from '@resources/i18n';
import { glossaryComponentTexts } from '@resources/translations/components/glossary';
import { coverageTexts } from '@resources/translations/screens/coverage';
import { homeTexts } from '@resources/translations/screens/home';
import { programsTexts } from '@resources/translations/screens/programs';
import { transportationTexts } from '@resources/translations/screens/transportation';

import './cardTexts';

registerTexts({
  screens: { ...coverageTexts, ...homeTexts, ...programsTexts, ...transportationTexts },
  components: glossaryComponentTexts,
});

import { registerTexts } from '@resources/i18n';
import { homeTexts } from '@resources/translations/screens/home';
import { planTexts } from '@resources/translations/screens/plan';

import './spending/texts';

registerTexts({ screens: { ...homeTexts, ...planTexts } });

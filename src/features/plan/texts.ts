import { registerTexts } from '@resources/i18n';
import { homeTexts } from '@resources/translations/screens/home';

import './spending/texts';

registerTexts({ screens: homeTexts });

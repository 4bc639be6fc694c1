import { registerTexts } from '@resources/i18n';
import { pharmacyTexts } from '@resources/translations/screens/pharmacy';

registerTexts({ screens: pharmacyTexts });

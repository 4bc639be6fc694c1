import { registerTexts } from '@resources/i18n';
import { contactUsTexts } from '@resources/translations/screens/contactUs';

registerTexts({ screens: contactUsTexts });

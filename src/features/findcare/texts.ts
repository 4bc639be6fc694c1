import { registerTexts } from '@resources/i18n';
import { findCareTexts } from '@resources/translations/screens/findCare';

registerTexts({ screens: findCareTexts });

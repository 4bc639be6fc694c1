import { registerTexts } from '@resources/i18n';
import { healthHistoryTexts } from '@resources/translations/screens/healthHistory';

registerTexts({ screens: healthHistoryTexts });

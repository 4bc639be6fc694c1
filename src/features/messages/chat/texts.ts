import { registerTexts } from '@resources/i18n';
import { liveChatTexts } from '@resources/translations/screens/liveChat';

registerTexts({ screens: liveChatTexts });

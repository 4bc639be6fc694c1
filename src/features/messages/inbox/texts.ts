import { registerTexts } from '@resources/i18n';
import { commonTexts } from '@resources/translations/common';
import { messagesComponentTexts } from '@resources/translations/components/messages';
import { messagesTexts } from '@resources/translations/screens/messages';
import '@ui/controlTexts';

registerTexts({ common: commonTexts, screens: messagesTexts, components: messagesComponentTexts });

import { registerTexts } from '@resources/i18n';
import { memberTexts } from '@resources/translations/member';

registerTexts(memberTexts);

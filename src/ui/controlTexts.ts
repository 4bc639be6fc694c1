import { registerTexts } from '@resources/i18n';
import { controlTexts } from '@resources/translations/controls';

/** A component that names a sign imports this file and says `t('controls.close')`. */
registerTexts({ controls: controlTexts });

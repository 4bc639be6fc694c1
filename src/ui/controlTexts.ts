import { registerTexts } from '@resources/i18n';
import { controlTexts } from '@resources/translations/controls';

/** Components that label an icon import this file and call e.g. `t('controls.close')`. */
registerTexts({ controls: controlTexts });

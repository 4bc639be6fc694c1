import { es } from 'date-fns/locale/es';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';

import { i18n } from './i18n';

// Imported for this side effect by the screens behind the sign-in; the sign-in screen shows no date.
setDefaultOptions({ locale: i18n.language === 'es' ? es : undefined });

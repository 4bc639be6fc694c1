import { registerTexts } from '@resources/i18n';
import { badgeComponentTexts } from '@resources/translations/components/badge';
import { filtersComponentTexts } from '@resources/translations/components/filters';

/** The names of statuses stand among the badges. */
registerTexts({ components: { ...filtersComponentTexts, ...badgeComponentTexts } });

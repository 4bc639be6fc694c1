import { registerTexts } from '@resources/i18n';
import { badgeComponentTexts } from '@resources/translations/components/badge';
import { filtersComponentTexts } from '@resources/translations/components/filters';

/** Status labels come from the badge translations. */
registerTexts({ components: { ...filtersComponentTexts, ...badgeComponentTexts } });

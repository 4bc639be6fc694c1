import { registerTexts } from '@resources/i18n';
import { badgeComponentTexts } from '@resources/translations/components/badge';
import { priorAuthComponentTexts } from '@resources/translations/components/priorAuth';
import { priorAuthTexts } from '@resources/translations/screens/priorAuth';
import '@ui/filters/texts';

registerTexts({
  screens: priorAuthTexts,
  components: { ...priorAuthComponentTexts, ...badgeComponentTexts },
});

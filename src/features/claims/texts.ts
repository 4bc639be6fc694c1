import { registerTexts } from '@resources/i18n';
import { badgeComponentTexts } from '@resources/translations/components/badge';
import { claimsComponentTexts } from '@resources/translations/components/claims';
import { claimsTexts } from '@resources/translations/screens/claims';
import '@ui/filters/texts';

registerTexts({
  screens: claimsTexts,
  components: { ...claimsComponentTexts, ...badgeComponentTexts },
});

import { registerTexts } from '@resources/i18n';
import { badgeComponentTexts } from '@resources/translations/components/badge';
import { pharmacyRecordsComponentTexts } from '@resources/translations/components/pharmacyRecords';
import { claimsTexts } from '@resources/translations/screens/claims';
import { clinicalReviewsTexts } from '@resources/translations/screens/clinicalReviews';
import { drugsTexts } from '@resources/translations/screens/drugs';
import { medicineCabinetTexts } from '@resources/translations/screens/medicineCabinet';
import { pharmacyTexts } from '@resources/translations/screens/pharmacy';
import '@ui/controlTexts';
import '@ui/filters/texts';

registerTexts({
  screens: {
    ...claimsTexts,
    ...clinicalReviewsTexts,
    ...drugsTexts,
    ...medicineCabinetTexts,
    ...pharmacyTexts,
  },
  components: { ...badgeComponentTexts, ...pharmacyRecordsComponentTexts },
});

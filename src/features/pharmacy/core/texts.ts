import { registerTexts } from '@resources/i18n';
import { claimsTexts } from '@resources/translations/screens/claims';
import { medicineCabinetTexts } from '@resources/translations/screens/medicineCabinet';
import { pharmacyTexts } from '@resources/translations/screens/pharmacy';

registerTexts({ screens: { ...claimsTexts, ...medicineCabinetTexts, ...pharmacyTexts } });

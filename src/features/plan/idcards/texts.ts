import { registerTexts } from '@resources/i18n';
import { claimsTexts } from '@resources/translations/screens/claims';
import { planTexts } from '@resources/translations/screens/plan';
import '@ui/controlTexts';

const { idCards, orderIdCards } = planTexts;

registerTexts({ screens: { idCards, orderIdCards, claimTerms: claimsTexts.claimTerms } });

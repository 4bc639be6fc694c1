import { registerTexts } from '@resources/i18n';
import { planTexts } from '@resources/translations/screens/plan';
import '@ui/controlTexts';

const { planSelection } = planTexts;

registerTexts({ screens: { planSelection } });

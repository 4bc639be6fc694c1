import { registerTexts } from '@resources/i18n';
import { homeTexts } from '@resources/translations/screens/home';
import { programsTexts } from '@resources/translations/screens/programs';

const { eap, fennory, learnToLive } = programsTexts;
const { paymentPortalTitle } = homeTexts.home;

registerTexts({ screens: { eap, fennory, learnToLive, home: { paymentPortalTitle } } });

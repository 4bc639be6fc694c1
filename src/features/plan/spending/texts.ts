import { registerTexts } from '@resources/i18n';
import { planComponentTexts } from '@resources/translations/components/plan';
import { homeTexts } from '@resources/translations/screens/home';
import { spendingTexts } from '@resources/translations/screens/spending';

registerTexts({ screens: { ...homeTexts, ...spendingTexts }, components: planComponentTexts });

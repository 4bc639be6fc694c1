/*
 * Registers the texts of the plan components when it is imported.
 */
import { registerTexts } from '@resources/i18n';
import { planComponentTexts } from '@resources/translations/components/plan';

registerTexts({ components: planComponentTexts });

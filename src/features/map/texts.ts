import { registerTexts } from '@resources/i18n';
import { mapsComponentTexts } from '@resources/translations/components/maps';

registerTexts({ components: mapsComponentTexts });

import { registerTexts } from '@resources/i18n';
import { mapsComponentTexts } from '@resources/translations/components/maps';
import { pharmacySearchComponentTexts } from '@resources/translations/components/pharmacySearch';

registerTexts({ components: { ...mapsComponentTexts, ...pharmacySearchComponentTexts } });

import { registerTexts } from '@resources/i18n';
import { findCareComponentTexts } from '@resources/translations/components/findCare';
import { mapsComponentTexts } from '@resources/translations/components/maps';
import { pharmacySearchComponentTexts } from '@resources/translations/components/pharmacySearch';
import { currentProviderTexts } from '@resources/translations/screens/currentProvider';
import { providerChangeTexts } from '@resources/translations/screens/providerChange';
import { providerSearchTexts } from '@resources/translations/screens/providerSearch';

registerTexts({
  screens: { ...currentProviderTexts, ...providerSearchTexts, ...providerChangeTexts },
  components: { ...findCareComponentTexts, ...mapsComponentTexts, ...pharmacySearchComponentTexts },
});

/*
 * Registers the translations for drug, map, medicine cabinet and pharmacy texts as a side effect
 * of being imported, so it must be loaded before the screens that use them render.
 */
import { registerTexts } from '@resources/i18n';
import { drugsComponentTexts } from '@resources/translations/components/drugs';
import { mapsComponentTexts } from '@resources/translations/components/maps';
import { pharmacySearchComponentTexts } from '@resources/translations/components/pharmacySearch';
import { drugsTexts } from '@resources/translations/screens/drugs';
import { medicineCabinetTexts } from '@resources/translations/screens/medicineCabinet';
import { pharmacyTexts } from '@resources/translations/screens/pharmacy';
import '@ui/controlTexts';

// The spreads are shallow: if two groups share a key, the later one replaces it.
registerTexts({
  screens: { ...drugsTexts, ...medicineCabinetTexts, ...pharmacyTexts },
  components: { ...drugsComponentTexts, ...mapsComponentTexts, ...pharmacySearchComponentTexts },
});

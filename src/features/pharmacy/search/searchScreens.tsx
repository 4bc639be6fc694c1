import { modal, Stack } from '@ui/navigation/Stack';

import { ComparePrices } from './screens/ComparePrices';
import { DrugAlternatives } from './screens/DrugAlternatives';
import { DrugCoverageRequirements } from './screens/DrugCoverageRequirements';
import { DrugDetails } from './screens/DrugDetails';
import { DrugPharmacySearch } from './screens/DrugPharmacySearch';
import { HomeDeliveryOrderForm } from './screens/HomeDeliveryOrderForm';
import { PharmacyDetail } from './screens/PharmacyDetail';

/** The screens of the pharmacy navigator for finding drugs, prices and pharmacies. */
export const searchScreens = (
  <Stack.Group>
    <Stack.Screen name="DrugPharmacySearch" component={DrugPharmacySearch} />
    <Stack.Screen name="PharmacyDetail" component={PharmacyDetail} />
    <Stack.Screen name="DrugDetails" component={DrugDetails} />
    <Stack.Screen name="DrugCoverageRequirements" component={DrugCoverageRequirements} options={modal} />
    <Stack.Screen name="DrugAlternatives" component={DrugAlternatives} />
    <Stack.Screen name="ComparePrices" component={ComparePrices} />
    <Stack.Screen name="HomeDeliveryOrderForm" component={HomeDeliveryOrderForm} />
  </Stack.Group>
);

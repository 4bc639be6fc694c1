import { modal, Stack } from '@ui/navigation/Stack';

import { MedicalGroupSurvey } from './screens/MedicalGroupSurvey';
import { ProviderChangeReview } from './screens/ProviderChangeReview';
import { ProviderDetails } from './screens/ProviderDetails';
import { ProviderSearch } from './screens/ProviderSearch';
import { ProviderSearchResults } from './screens/ProviderSearchResults';
import { MedicalGroupTerms, PrimaryCareProviderTerms } from './screens/ProviderTerms';

/** Viewing and changing the primary care provider (PCP) or medical group. */
export const PCPNavigator = () => (
  <Stack.Navigator initialRouteName="ProviderDetails">
    <Stack.Screen name="ProviderDetails" component={ProviderDetails} />
    <Stack.Screen name="MedicalGroupSurvey" component={MedicalGroupSurvey} />
    <Stack.Screen name="ProviderSearch" component={ProviderSearch} />
    <Stack.Screen name="ProviderSearchResults" component={ProviderSearchResults} />
    <Stack.Screen name="ProviderChangeReview" component={ProviderChangeReview} />
    <Stack.Screen name="MedicalGroupTerms" component={MedicalGroupTerms} options={modal} />
    <Stack.Screen name="PrimaryCareProviderTerms" component={PrimaryCareProviderTerms} options={modal} />
  </Stack.Navigator>
);

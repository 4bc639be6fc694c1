import { modal, Stack } from '@ui/navigation/Stack';

import { PCP_ROUTE_NAMES as ROUTES } from '../routes';

import { MedicalGroupSurvey } from './screens/MedicalGroupSurvey';
import { ProviderChangeReview } from './screens/ProviderChangeReview';
import { ProviderDetails } from './screens/ProviderDetails';
import { ProviderSearch } from './screens/ProviderSearch';
import { ProviderSearchResults } from './screens/ProviderSearchResults';
import { MedicalGroupTerms, PrimaryCareProviderTerms } from './screens/ProviderTerms';
import './texts';

/** Viewing and changing the primary care provider (PCP) or medical group. */
export const PCPNavigator = () => (
  <Stack.Navigator initialRouteName={ROUTES.PROVIDER_DETAILS}>
    <Stack.Screen name={ROUTES.PROVIDER_DETAILS} component={ProviderDetails} />
    <Stack.Screen name={ROUTES.MEDICAL_GROUP_SURVEY} component={MedicalGroupSurvey} />
    <Stack.Screen name={ROUTES.PROVIDER_SEARCH} component={ProviderSearch} />
    <Stack.Screen name={ROUTES.PROVIDER_SEARCH_RESULTS} component={ProviderSearchResults} />
    <Stack.Screen name={ROUTES.PROVIDER_CHANGE_REVIEW} component={ProviderChangeReview} />
    <Stack.Screen name={ROUTES.MEDICAL_GROUP_TERMS} component={MedicalGroupTerms} options={modal} />
    <Stack.Screen
      name={ROUTES.PRIMARY_CARE_PROVIDER_TERMS}
      component={PrimaryCareProviderTerms}
      options={modal}
    />
  </Stack.Navigator>
);

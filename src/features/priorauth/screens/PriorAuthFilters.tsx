import type { ScreenProps } from '@core/navigation/routes';

import { RecordFilters } from '../components/RecordFilters';

export const PriorAuthFilters = ({ route }: ScreenProps<'PriorAuthFilters'>) => (
  <RecordFilters recordType={route.params.recordType} />
);

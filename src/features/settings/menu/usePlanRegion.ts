import { getStateName } from '@core/config/region';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { configuration } from '@platform/configuration';

/** The plan's region code, or the build's if the home document names none that we know. */
export function usePlanRegion(): string {
  const region = useAppSelector(userPlanStateSelector);
  return getStateName(region) ? region : configuration.CORP_STATE;
}

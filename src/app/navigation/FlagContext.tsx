import { useFlagContext } from '@core/analytics/featureFlags';

/** Tells the flag service about the member, also if her data arrives after she left Home. */
export function FlagContext() {
  useFlagContext();
  return null;
}

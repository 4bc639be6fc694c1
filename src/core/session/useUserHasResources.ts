import { useAppSelector } from '../store/hooks';
import { userResourcesSelector } from '../store/userSelectors';

/** True when the member holds every one of the named links. */
export function useUserHasResources(names: string | readonly string[]): boolean {
  const resources = useAppSelector(userResourcesSelector);
  const wanted = typeof names === 'string' ? [names] : names;
  return wanted.length > 0 && wanted.every((name) => resources.some(({ feature }) => feature === name));
}

import { useKeepAwake } from 'expo-keep-awake';

/** While this is mounted, the phone doesn't lock itself. iOS suspends a locked app, which ends its requests. */
export function KeepAwake() {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}

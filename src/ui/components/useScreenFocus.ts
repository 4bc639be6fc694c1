import type { Ref } from 'react';
import type { HostInstance } from 'react-native';

/** Native screen readers focus a new screen automatically. */
export const useScreenFocus = (): Ref<HostInstance> | undefined => undefined;

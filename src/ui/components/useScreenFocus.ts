import type { Ref } from 'react';
import type { HostInstance } from 'react-native';

/** Screen readers of phones go to a new screen by themselves. */
export const useScreenFocus = (): Ref<HostInstance> | undefined => undefined;

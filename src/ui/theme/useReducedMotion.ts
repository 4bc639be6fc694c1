import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

const store = (value: boolean) => {
  isReduced = value;
  listeners.forEach((listener) => listener());
};

void AccessibilityInfo.isReduceMotionEnabled().then(store);
AccessibilityInfo.addEventListener('reduceMotionChanged', store);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Whether the system's reduced motion setting is on. Animations should then skip to their end state. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);

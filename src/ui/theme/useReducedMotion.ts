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

/** Whether the member has asked the system for less motion. What moves then jumps to its end. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);

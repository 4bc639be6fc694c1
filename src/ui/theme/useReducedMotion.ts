import { AccessibilityInfo } from 'react-native';
import { create } from 'zustand';

/** Whether the system's reduced motion setting is on. Animations should then skip to their end state. */
export const useReducedMotion = create(() => false);

const store = (isReduced: boolean) => useReducedMotion.setState(isReduced);

void AccessibilityInfo.isReduceMotionEnabled().then(store);
AccessibilityInfo.addEventListener('reduceMotionChanged', store);

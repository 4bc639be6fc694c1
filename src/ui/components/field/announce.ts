import { AccessibilityInfo } from 'react-native';

/** Phones don't notice texts that appear, whatever their role. */
export const announceAlert = (message: string): void => AccessibilityInfo.announceForAccessibility(message);

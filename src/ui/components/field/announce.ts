import { AccessibilityInfo } from 'react-native';

/** Native screen readers don't announce newly rendered text, regardless of its role. */
export const announceAlert = (message: string): void => AccessibilityInfo.announceForAccessibility(message);

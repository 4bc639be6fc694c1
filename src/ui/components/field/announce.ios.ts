import { AccessibilityInfo } from 'react-native';

/** iOS doesn't notice texts that appear. */
export const announceAlert = (message: string): void => AccessibilityInfo.announceForAccessibility(message);
